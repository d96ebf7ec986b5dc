using System.Security.Cryptography.X509Certificates;
using Microsoft.Extensions.Configuration;

namespace EmberWilds.Server;

/// <summary>What the settings of the web server say of its certificate. Without a look at it, the players would be the first to find it wrong.</summary>
internal static class HostCertificate
{
    private const string Section = "Kestrel:Certificates:Default";

    /// <summary>Its last day; null when it lies in no file.</summary>
    /// <exception cref="ArgumentException">There is none, or no game would trust it today.</exception>
    public static DateOnly? Check(IConfiguration configuration, DateTimeOffset now)
    {
        var told = configuration.GetSection(Section);
        if (!told.Exists())
            throw new ArgumentException(
                "https needs a certificate: name its file in Kestrel__Certificates__Default__Path, and its key's in Kestrel__Certificates__Default__KeyPath"
            );
        if (told["Path"] is not { Length: > 0 } file)
            return null;
        using var certificate = Read(File.ReadAllBytes(file), told["Password"]);
        var (first, last) = (DateOnly.FromDateTime(certificate.NotBefore), DateOnly.FromDateTime(certificate.NotAfter));
        return now >= certificate.NotBefore && now <= certificate.NotAfter
            ? last
            : throw new ArgumentException(
                $"the certificate {file} holds from {first:yyyy-MM-dd} to {last:yyyy-MM-dd}, and today is {now:yyyy-MM-dd}"
            );
    }

    private static X509Certificate2 Read(byte[] file, string? password) =>
        X509Certificate2.GetCertContentType(file) == X509ContentType.Pkcs12
            ? X509CertificateLoader.LoadPkcs12(file, password)
            : X509CertificateLoader.LoadCertificate(file);
}
