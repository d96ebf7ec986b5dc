using System.Net;
using System.Net.Sockets;
using System.Threading.RateLimiting;
using Microsoft.AspNetCore.Http;

namespace EmberWilds.Server;

/// <summary>Lets in those who bring or fetch long texts: a few of each address, so that nobody fills all places with slow lines.</summary>
internal sealed class LongLines
{
    private const int OfOneAddress = 8,
        OfAll = 128;

    /// <summary>What one subscriber has of the newer addresses begins with the same bytes.</summary>
    private const int BytesOfSubscriber = 8;

    private readonly PartitionedRateLimiter<string> _places = PartitionedRateLimiter.CreateChained(
        Limit(address => address, OfOneAddress),
        Limit(_ => "", OfAll)
    );

    /// <summary>Who comes last is next: whoever fills the queue waits behind the others.</summary>
    private static PartitionedRateLimiter<string> Limit(Func<string, string> sharers, int most) =>
        PartitionedRateLimiter.Create<string, string>(address =>
            RateLimitPartition.GetConcurrencyLimiter(
                sharers(address),
                _ =>
                    new()
                    {
                        PermitLimit = most,
                        QueueLimit = int.MaxValue,
                        QueueProcessingOrder = QueueProcessingOrder.NewestFirst,
                    }
            )
        );

    /// <summary>The place is free again once the lease is disposed of.</summary>
    public ValueTask<RateLimitLease> Join(HttpContext http) =>
        _places.AcquireAsync(AddressOf(http), cancellationToken: http.RequestAborted);

    /// <summary>A proxy on this machine names the player's address last in its header. Nobody else is believed.</summary>
    private static string AddressOf(HttpContext http)
    {
        var address = http.Connection.RemoteIpAddress ?? IPAddress.None;
        string? named = http.Request.Headers["X-Forwarded-For"].LastOrDefault()?.Split(',')[^1].Trim();
        if (IPAddress.IsLoopback(address) && IPAddress.TryParse(named, out var player))
            address = player;
        if (address.IsIPv4MappedToIPv6)
            address = address.MapToIPv4();
        return address.AddressFamily == AddressFamily.InterNetworkV6
            ? Convert.ToHexString(address.GetAddressBytes().AsSpan(0, BytesOfSubscriber))
            : $"{address}";
    }
}
