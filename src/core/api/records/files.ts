/** What the server must know of a file before it gives a link to store it. */
export type FileDescription = { fileName: string; contentType: string; fileSize: number };

export type PictureFile = { uri: string; fileName: string; type: string };
