using System.Text.Json;

namespace EmberWilds;

public static class ServerService
{
    /// <summary>
    /// Sends a request with these form fields, in their order. The promise brings the member "data" of the reply.
    /// </summary>
    public static Promise<JsonElement> request(
        [RequestName] string method,
        Dictionary<string, string>? data = null
    ) => Request.send(method, data);
}
