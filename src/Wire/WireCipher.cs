using System.Security.Cryptography;
using System.Text;

namespace EmberWilds.Wire;

/// <summary>Enciphers and signs the messages between the game and its server.</summary>
public sealed class WireCipher(WireKeys keys)
{
    public const string TimeHeader = "vornts",
        SignatureHeader = "vornt1",
        KeyHeader = "vornt5";

    /// <summary>The index of the digit in the key header that tells which key was used.</summary>
    public const int KeyAt = 13;
    public const int KeyHeaderLength = 20;

    /// <summary>How many characters of the body the signature covers.</summary>
    public const int SignedLength = 100;

    private readonly byte[][] _keys = [.. keys.Keys.Select(Encoding.ASCII.GetBytes)];
    private readonly byte[] _vector = Encoding.ASCII.GetBytes(keys.Vector);

    public byte[] Encipher(string plain, int key)
    {
        using var aes = With(key);
        return aes.EncryptCbc(Encoding.UTF8.GetBytes(plain), _vector);
    }

    public byte[] Decipher(byte[] cipher, int key)
    {
        using var aes = With(key);
        return aes.DecryptCbc(cipher, _vector);
    }

    public string ToBody(string plain, int key) => Convert.ToBase64String(Encipher(plain, key));

    public string FromBody(string body, int key) =>
        Encoding.UTF8.GetString(Decipher(Convert.FromBase64String(body), key)).TrimEnd('\0');

    /// <summary>The signature covers the time and the beginning of the body.</summary>
    public string Sign(long seconds, string body) =>
        Md5($"{keys.Salt}_{seconds}_{(body.Length > SignedLength ? body[..SignedLength] : body)}");

    public static string Md5(string text) => Convert.ToHexString(MD5.HashData(Encoding.UTF8.GetBytes(text)));

    /// <summary>-1 when the header doesn't tell the key's number.</summary>
    public static int KeyOf(string? header) =>
        header?.Length > KeyAt && char.IsAsciiDigit(header[KeyAt]) ? header[KeyAt] - '0' : -1;

    private Aes With(int key)
    {
        var aes = Aes.Create();
        aes.Key = _keys[key];
        return aes;
    }
}
