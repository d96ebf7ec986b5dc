using System.Text.Json;

namespace EmberWilds;

public static class ServerService
{
    /// <summary>
    /// The promise brings the reply's "data"; <paramref name="data"/> are the form fields in their order.
    /// </summary>
    public static Promise<JsonElement> request(
        [RequestName] string method,
        Dictionary<string, string>? data = null
    ) => Request.send(method, data);
}
