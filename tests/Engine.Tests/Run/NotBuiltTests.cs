/*
 * Checks that NotBuilt.Marks tells a method whose body is NotBuilt.Yet from one that does real
 * work.
 */
namespace Engine.Tests;

public sealed class NotBuiltTests
{
    [Fact]
    public void Only_a_method_that_is_still_to_come_is_marked()
    {
        Assert.True(NotBuilt.Marks(ToCome));
        Assert.False(NotBuilt.Marks(Built));
    }

    private static void ToCome(int prize) => NotBuilt.Yet();

    private static string Built(int prize) => prize.ToString();
}
