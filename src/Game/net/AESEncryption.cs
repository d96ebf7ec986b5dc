using EmberWilds.Wire;

namespace EmberWilds;

/// <summary>The cipher that the game shares with its server. Each message names one of ten keys.</summary>
[KeepStatics]
public static class AESEncryption
{
    private static WireKeys? _keys;
    private static WireCipher _cipher;
    private static string? _folder;

    /// <summary>Made at the first start and kept beside the save; a game without a save has some of its own.</summary>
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

    /// <summary>Made together with the <see cref="Keys"/>, so it asks for them first.</summary>
    public static WireCipher Cipher => Keys == null ? throw new InvalidOperationException() : _cipher;
    public static string iv_key => Keys.Vector;
    public static string[] keyArr => Keys.Keys;

    public static byte[] AESEncrypt(string plainText, int keyNumber) => Cipher.Encipher(plainText, keyNumber);

    /// <summary>As long as the cipher text: plain bytes, then zeros.</summary>
    public static byte[] AESDecrypt(byte[] cipherText, int keyNumber)
    {
        byte[] plain = Cipher.Decipher(cipherText, keyNumber);
        Array.Resize(ref plain, cipherText.Length);
        return plain;
    }

    /// <summary>For scripts: the first 65535 bytes as upper-case digits.</summary>
    public static string Hex_2To16(byte[]? bytes) =>
        bytes == null ? "" : Convert.ToHexString(bytes.AsSpan(0, Math.Min(bytes.Length, ushort.MaxValue)));
}
