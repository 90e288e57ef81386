/** Whether the phone itself can run an animation of opacity or position, without the script thread. */
export const hasNativeDriver = false;
