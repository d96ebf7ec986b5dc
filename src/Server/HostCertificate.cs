using System.Security.Cryptography.X509Certificates;
using Microsoft.Extensions.Configuration;

namespace EmberWilds.Server;

/// <summary>Checks the certificate that the web server's settings name.</summary>
internal static class HostCertificate
{
    private const string Section = "Kestrel:Certificates:Default";

    /// <summary>
    /// Returns a sentence about how long the certificate holds; null when the settings name no file. An expired certificate
    /// is no fault, since the machine's clock may be wrong after a start.
    /// </summary>
    public static string? Check(IConfiguration configuration, DateTimeOffset now)
    {
        var told = configuration.GetSection(Section);
        if (!told.Exists())
            throw new ArgumentException(
                "https needs a certificate: name its file in Kestrel__Certificates__Default__Path, and its key's in Kestrel__Certificates__Default__KeyPath"
            );
        if (told["Path"] is not { Length: > 0 } file)
            return null;
        using var certificate = Read(File.ReadAllBytes(file), told["Password"]);
        var (first, last) = (certificate.NotBefore, certificate.NotAfter);
        return now >= first && now <= last
            ? $"Its certificate holds until {last:yyyy-MM-dd}"
            : $"Nobody can play: its certificate {file} holds from {first:yyyy-MM-dd} to {last:yyyy-MM-dd}, and today is {now:yyyy-MM-dd}";
    }

    private static X509Certificate2 Read(byte[] file, string? password) =>
        X509Certificate2.GetCertContentType(file) == X509ContentType.Pkcs12
            ? X509CertificateLoader.LoadPkcs12(file, password)
            : X509CertificateLoader.LoadCertificate(file);
}
