using EmberWilds.Wire;

namespace EmberWilds;

/// <summary>The cipher that the game shares with its server.</summary>
[KeepStatics]
public static class AESEncryption
{
    private static WireKeys? _keys;
    private static WireCipher _cipher;
    private static string? _folder;

    /// <summary>
    /// The keys that the game shares with its server. They are made at the first start and kept beside the save; a game
    /// without a save folder makes new ones each time.
    /// </summary>
    public static WireKeys Keys
    {
        get
        {
            string? folder = World.Current.Setup.SaveFolder;
            if (_keys == null || folder != _folder)
            {
                _folder = folder;
                _keys =
                    folder == null ? WireKeys.Make() : WireKeys.Load(Path.Combine(folder, WireKeys.FileName));
                _cipher = new WireCipher(_keys);
            }
            return _keys;
        }
    }

    /// <summary>The cipher that uses <see cref="Keys"/>.</summary>
    public static WireCipher Cipher => Keys == null ? throw new InvalidOperationException() : _cipher;
    public static string iv_key => Keys.Vector;
    public static string[] keyArr => Keys.Keys;

    public static byte[] AESEncrypt(string plainText, int keyNumber) => Cipher.Encipher(plainText, keyNumber);

    /// <summary>Returns the plain bytes, filled up with zeros to the length of the cipher text.</summary>
    public static byte[] AESDecrypt(byte[] cipherText, int keyNumber)
    {
        byte[] plain = Cipher.Decipher(cipherText, keyNumber);
        Array.Resize(ref plain, cipherText.Length);
        return plain;
    }

    /// <summary>Writes bytes as hexadecimal digits: at most the first 65535 bytes.</summary>
    public static string Hex_2To16(byte[]? bytes) =>
        bytes == null ? "" : Convert.ToHexString(bytes.AsSpan(0, Math.Min(bytes.Length, ushort.MaxValue)));
}
