/*
 * Checks that Statics.Reset gives the static fields of this assembly their starting values again.
 * The test checks the values, spoils them and resets, twice over, so the second round proves what
 * the first reset did.
 */
using System.Reflection;

namespace Engine.Tests;

public class StaticsTests
{
    private static class Registry
    {
        public static int coins = 7;
        public static string? name;
        /// <summary>
        /// The field is readonly and its list is changed in place, so the contents have to be
        /// restored.
        /// </summary>
        public static readonly List<string> seen = ["start"];
        public static Dictionary<string, int> counts = new() { ["a"] = 1 };
        public static int[] slots = [1, 2, 3];
    }

    private class Single<T>
    {
        public static T? made;
    }

    /// <summary>
    /// Shares the static field of Single&lt;string&gt;, which covers fields of a generic base
    /// class.
    /// </summary>
    private sealed class Number : Single<string>;

    [Fact]
    public void A_new_game_resets_all_static_fields()
    {
        var statics = new Statics(Assembly.GetExecutingAssembly());
        for (int game = 0; game < 2; game++)
        {
            Assert.Equal((7, null), (Registry.coins, Registry.name));
            Assert.Null(Number.made);
            Assert.Equal(["start"], Registry.seen);
            Assert.Single(Registry.counts);
            Assert.Equal(1, Registry.slots[0]);
            (Registry.coins, Registry.name, Registry.slots[0]) = (0, "阿烬", 9);
            Number.made = "阿烬";
            Registry.seen.Add("more");
            Registry.counts["b"] = 2;
            statics.Reset();
        }
    }
}
