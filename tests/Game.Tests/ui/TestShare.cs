namespace EmberWilds.Tests;

/// <summary>Several processes divide the windows among them: EMBERWILDS_TEST_SHARE says "0/4" to the first of four and "3/4" to the last. Without it one takes all.</summary>
internal static class TestShare
{
    /// <summary>Marks the tests that walk through all windows: ./check runs only these in shares.</summary>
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
