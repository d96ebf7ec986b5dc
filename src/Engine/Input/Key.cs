/*
 * Lists keys in an order that counts: KeyNames tests A to Z and D0 to D9 as unbroken ranges.
 */
namespace Engine;

/// <summary>The keys that games here use.</summary>
public enum Key
{
    None, Up, Down, Left, Right, Space, Enter, Escape, Tab, Backspace, Delete, Home, End, Shift, Control,
    A, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z,
    D0, D1, D2, D3, D4, D5, D6, D7, D8, D9, F1, F2, F3, F4, F5, F6, F7, F8, F9, F10, F11, F12,
}
