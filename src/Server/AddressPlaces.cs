using System.Net;
using System.Net.Sockets;
using System.Threading.RateLimiting;
using Microsoft.AspNetCore.Connections;
using Microsoft.AspNetCore.Http;

namespace EmberWilds.Server;

/// <summary>Limits how many slow things (connections, long texts) each address can have at a time.</summary>
internal sealed class AddressPlaces
{
    private readonly int _mostOfEach,
        _mostOfAll;

    /// <summary>All addresses of one IPv6 subscriber begin with the same bytes.</summary>
    private const int BytesOfSubscriber = 8;

    private readonly PartitionedRateLimiter<string> _ofEach,
        _ofAll,
        _places;

    public AddressPlaces(int ofOneAddress, int ofAll)
    {
        (_mostOfEach, _mostOfAll) = (ofOneAddress, ofAll);
        _ofEach = Limit(address => address, ofOneAddress);
        _ofAll = Limit(_ => "", ofAll);
        _places = PartitionedRateLimiter.CreateChained(_ofEach, _ofAll);
    }

    /// <summary><paramref name="sharers"/> returns the group of an address.</summary>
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

    public ValueTask<RateLimitLease> Take(HttpContext http) =>
        _places.AcquireAsync(NameOf(AddressOf(http)), cancellationToken: http.RequestAborted);

    /// <summary>Whether at least half of the places are free, both of the address's own and of all.</summary>
    public bool AreHalfFree(HttpContext http)
    {
        string address = NameOf(AddressOf(http));
        return FreeIn(_ofEach) * 2 >= _mostOfEach && FreeIn(_ofAll) * 2 >= _mostOfAll;

        long FreeIn(PartitionedRateLimiter<string> places) =>
            places.GetStatistics(address)?.CurrentAvailablePermits ?? 0;
    }

    public ConnectionDelegate Guard(ConnectionDelegate next) =>
        async connection =>
        {
            var address = (connection.RemoteEndPoint as IPEndPoint)?.Address ?? IPAddress.None;
            using var place = _places.AttemptAcquire(NameOf(address));
            if (place.IsAcquired)
                await next(connection);
            else
                connection.Abort();
        };

    /// <summary>
    /// A proxy on this machine names the player's address last in its header; a header from elsewhere is ignored.
    /// </summary>
    private static IPAddress AddressOf(HttpContext http)
    {
        var address = http.Connection.RemoteIpAddress ?? IPAddress.None;
        string? named = http.Request.Headers["X-Forwarded-For"].LastOrDefault()?.Split(',')[^1].Trim();
        return IPAddress.IsLoopback(address) && IPAddress.TryParse(named, out var player) ? player : address;
    }

    private static string NameOf(IPAddress address)
    {
        if (address.IsIPv4MappedToIPv6)
            address = address.MapToIPv4();
        return address.AddressFamily == AddressFamily.InterNetworkV6
            ? Convert.ToHexString(address.GetAddressBytes().AsSpan(0, BytesOfSubscriber))
            : $"{address}";
    }
}
