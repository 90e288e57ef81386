import type { FastifyInstance } from 'fastify';

const greens = ['#e6f0e2', '#dcebd8', '#eef3e4', '#e2eddf', '#d5e6d3'];

/** Fields that stand for a map in tests. They show no real place. */
export async function mapTiles(app: FastifyInstance): Promise<void> {
  app.get<{ Params: { x: string; y: string } }>('/hosted/map/:zoom/:x/:y', async ({ params: { x, y } }, reply) => {
    const fields = Array.from({ length: 9 }, (_, index) => {
      const shade = Math.abs(Math.round(1000 * Math.sin(Number(x) * 7 + Number(y) * 13 + index * 29)));
      return `<rect x="${index % 3}" y="${Math.floor(index / 3)}" width="1" height="1" fill="${greens[shade % greens.length]}"/>`;
    });
    return reply
      .type('image/svg+xml')
      .header('cache-control', 'max-age=3600')
      .send(
        `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 3 3" stroke="#f8faf5" stroke-width=".03">${fields.join('')}</svg>`,
      );
  });
}
