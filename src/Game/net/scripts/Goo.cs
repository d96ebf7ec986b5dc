/*
 * Serves callers that expect a promise but have a plain value: Kept resolves a new promise before
 * handing it out.
 */
using System.Text.Json;

namespace EmberWilds;

/// <summary>Makes promises that already have their value.</summary>
public sealed class Goo
{
    private static Goo? _o;
    public static Goo o => _o ??= new();

    public Promise<object> go(object obj) => Kept(obj);

    public Promise<JsonElement> go(JsonElement obj) => Kept(obj);

    private static Promise<T> Kept<T>(T value)
    {
        var promise = new Promise<T>();
        promise.Resolve(value);
        return promise;
    }
}
