namespace EmberWilds.Tests;

/// <summary>
/// Divides the windows among several test processes: EMBERWILDS_TEST_SHARE is "0/4" for the first of four and "3/4" for
/// the last.
/// </summary>
internal static class TestShare
{
    /// <summary><c>./check</c> divides only the tests with this trait among several processes.</summary>
    public const string Trait = "Walks",
        AllWindows = "AllWindows";

    public static TheoryData<string> Of(IEnumerable<string> layouts) => [.. Among([.. layouts.Distinct()])];

    public static IEnumerable<T> Among<T>(T[] all)
    {
        int[] share = Array.ConvertAll(
            (Environment.GetEnvironmentVariable("EMBERWILDS_TEST_SHARE") ?? "0/1").Split('/'),
            int.Parse
        );
        return all.Where((_, index) => index % share[1] == share[0]);
    }
}
