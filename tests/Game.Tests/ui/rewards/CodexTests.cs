/*
 * Checks the book of collected pets and accessories: how lit entries add points and attack, and
 * which entries appear at all. The first class owns the pets before the session starts, then
 * lights them in the window and restarts to see that the points stay. The second class asks
 * HonorPages directly, without opening a window.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class CodexTests
{
    [Fact]
    public void Lighting_the_fifth_entry_of_a_row_completes_its_set()
    {
        // Only the entries at index 1 to 4 are tapped, and they bring 140 points together. The
        // first of the row is already lit and adds nothing here.
        const int pointsOfLastFour = 20 + 30 + 40 + 50;
        using var session = new Session(new SessionSetup { Account = Account.Mid, Prepare = OwnEveryDog });
        session.Tap("btnBarOpen");
        session.Tap("ui_honor_btn");
        session.Run(1);
        long attack = Registry.Player.Attack;
        int points = Registry.Player.CollectionBook.allPoint;
        var dogs = Registry.RewardWindows.uiHonorItemList.Take(5).ToList();
        foreach (int i in (int[])[1, 2, 3, 4])
        {
            // Read before each tap, this shows that the set stays off until the last of the five
            // is lit.
            Assert.False(dogs[0].isSetOn);
            session.Tap($"UI_HonorItem[{i}]");
            session.Tap("honor_info_fire_btn");
        }
        Assert.All(dogs, dog => Assert.True(dog is { isSetOn: true, status: HonorBook.Lit }));
        Assert.Equal(points + pointsOfLastFour, Registry.Player.CollectionBook.allPoint);
        Assert.True(Registry.Player.Attack > attack);
        Assert.EndsWith("（已激活）[-]", Registry.RewardWindows.honor_info_desc_2.Text);
        session.Run(1);
        session.Restart();
        Assert.Equal(points + pointsOfLastFour, Registry.Player.CollectionBook.allPoint);
    }

    /// <summary>
    /// Runs as the preparation of the session. It notes one pet of each rarity from blue to red and
    /// then saves the book, so that the entries are there to be lit.
    /// </summary>
    private static void OwnEveryDog(PlayerObj player)
    {
        for (int rarity = Rarity.Blue; rarity <= Rarity.Red; rarity++)
            player.CollectionBook.NotePet(new CollectObj($"pet1_0_{rarity}", 1, withoutAffixes: true));
        SaveUtil.saveHonorPetAbout();
    }
}

public sealed class CodexPageTests : AccountGame
{
    /// <summary>
    /// A pet stays in the book after its first season: pet14 comes with season 2 and pet21 with
    /// season 8.
    /// </summary>
    [Theory]
    [InlineData("pet1", 1, true)]
    [InlineData("pet14", 1, false)]
    [InlineData("pet14", 2, true)]
    [InlineData("pet21", 7, false)]
    [InlineData("pet21", 8, true)]
    public void Some_pets_are_in_the_book_only_from_their_season_on(string pet, int season, bool isThere) =>
        Assert.Equal(isThere, HonorPages.isCurSeasonHasPet(pet, season));

    [Fact]
    public void The_book_has_a_row_of_stars_for_each_accessory_that_was_owned()
    {
        // The account may own accessories already, so the test measures growth: one owned piece
        // adds a whole row of five cells.
        int before = HonorPages.Of(HonorPages.Stones).Count;
        Player.CollectionBook.NoteStone(new CollectObj($"stone12_0_{Rarity.Pink}", 1, withoutAffixes: true));
        var cells = HonorPages.Of(HonorPages.Stones);
        Assert.Equal(before + 5, cells.Count);
        Assert.Equal(3, cells.Count(cell => cell.Rarity == Rarity.Pink)); // only three kinds of accessories have a pink form
        // Single also fails if a second pink cell counts as owned, so only the noted one may be.
        Assert.Equal(
            HonorBook.Got,
            cells.Single(cell => cell.Rarity == Rarity.Pink && cell.State != HonorBook.Missing).State
        );
    }
}
