using System.Security.Cryptography;
using System.Text;

namespace EmberWilds;

/// <summary>The cipher that the game shares with its server. Each message names one of ten keys.</summary>
public static class AESEncryption
{
    public static readonly string iv_key;
    public static readonly string[] keyArr;

    /// <summary>The server reads the same file: its first line is the vector, the others are the keys.</summary>
    static AESEncryption()
    {
        using var file = typeof(AESEncryption).Assembly.GetManifestResourceStream("request-keys.txt")!;
        string[] lines = new StreamReader(file).ReadToEnd().Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
        (iv_key, keyArr) = (lines[0], lines[1..]);
    }

    public static byte[] AESEncrypt(string plainText, int keyIdx)
    {
        using var aes = Cipher(keyIdx);
        return aes.EncryptCbc(Encoding.UTF8.GetBytes(plainText), Encoding.UTF8.GetBytes(iv_key));
    }

    /// <summary>As long as the cipher text: zeros follow the plain bytes.</summary>
    public static byte[] AESDecrypt(byte[] cipherText, int keyIdx)
    {
        using var aes = Cipher(keyIdx);
        byte[] plain = aes.DecryptCbc(cipherText, Encoding.UTF8.GetBytes(iv_key));
        Array.Resize(ref plain, cipherText.Length);
        return plain;
    }

    private static Aes Cipher(int keyIdx)
    {
        var aes = Aes.Create();
        aes.Key = Encoding.UTF8.GetBytes(keyArr[keyIdx]);
        return aes;
    }

    /// <summary>For scripts: the first 65535 bytes as upper-case digits.</summary>
    public static string Hex_2To16(byte[]? bytes) => bytes == null ? "" : Convert.ToHexString(bytes.AsSpan(0, Math.Min(bytes.Length, ushort.MaxValue)));
}
