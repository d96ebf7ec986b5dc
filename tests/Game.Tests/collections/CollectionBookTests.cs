namespace EmberWilds.Tests;

/// <remarks>
/// The last number of an item's key is its rarity. Each kind of pet, accessory and core has a row in the book, with an
/// entry for every rarity from blue on. Accessories and cores have a second row, whose key contains "tu". It has an
/// entry for each of five stars, and a last one that is never lit. An entry is 0 while it is missing,
/// 1 once the player has got it, and 2 when it is lit.
/// </remarks>
public sealed class CollectionBookTests : AccountGame
{
    private record Marks(int Pets = 0, int Stones = 0, int Cores = 0, int Points = 0);

    private HonorListObj Book => Player.CollectionBook;
    private Marks Waiting => new(Book.PetsToLight, Book.StonesToLight, Book.CoresToLight, Book.allPoint);

    private static GDEItemRootData Record(string key) => GdeRootUtil.getRootData<GDEItemRootData>(key)!;

    private static CollectObj Item(string key) => new(key, 1, withoutAffixes: true);

    private static UI_HonorItem Entry(string row, int rarity, int star = 0) =>
        new()
        {
            ItemRecord = Record(row),
            rarity = rarity,
            star = star,
        };

    [Fact]
    public void The_first_item_of_a_rarity_opens_its_entry_in_the_book()
    {
        Assert.Equal((21, 20, 40), (Book.PetRows.Count, Book.StoneRows.Count, Book.CoreRows.Count));
        foreach (string key in (string[])["pet3_0_5", "pet3_0_5", "pet3_0_2"])
            Book.NotePet(Item(key));
        Assert.Equal([0, 0, 1, 0, 0, 0], Book.PetRows[Record("pet3_0_1")]);
        Assert.Equal(new Marks(Pets: 1), Waiting);

        Player.curLevel = Consts.CoresOpenAt - 1;
        Book.NoteCore(Item("core1_0_3"));
        Assert.Equal(new Marks(Pets: 1), Waiting);
        Player.curLevel = Consts.CoresOpenAt;
        Book.NoteCore(Item("core1_0_3"));
        Assert.Equal(new Marks(Pets: 1, Cores: 1), Waiting);
    }

    [Fact]
    public void An_accessory_of_the_top_rarity_opens_its_row_of_stars()
    {
        Book.NoteStone(Item("stone12_0_8"));
        Assert.Equal([0, 0, 0, 0, 0, 1], Book.StoneRows[Record("stone12_0_1")]);
        Assert.Equal([0, 0, 0, 0, 0, 1], Book.StoneRows[Record("stone12_tu_8")]);
        Assert.Equal(new Marks(Stones: 1), Waiting);
        for (int i = 0; i < 2; i++)
            Book.NoteStarOfStone("stone12_tu_8", star: 2);
        Book.NoteStarOfStone("stone1_tu_8", star: 2);
        Book.NoteStarOfStone("stone12_tu_8", star: 0);
        Assert.Equal([0, 1, 0, 0, 0, 1], Book.StoneRows[Record("stone12_tu_8")]);
        Assert.Equal(new Marks(Stones: 2), Waiting);
        Restart();
        Assert.Equal(new Marks(Stones: 2), Waiting);
    }

    [Fact]
    public void Lit_entries_bring_the_same_points_after_a_restart()
    {
        Book.NotePet(Item("pet3_0_6"));
        Book.NoteStone(Item("stone12_0_8"));
        Book.NoteStarOfStone("stone12_tu_8", star: 2);
        for (int i = 0; i < 2; i++)
            Book.fireOnePet(Entry("pet3_0_1", Rarity.Orange));
        Assert.Equal(new Marks(Stones: 2, Points: 40), Waiting);
        Book.fireOnePet(Entry("pet3_0_1", Rarity.Gold));
        Book.fireOneStone(Entry("stone12_0_1", Rarity.Pink));
        Book.fireOneStone(Entry("stone12_tu_8", Rarity.Pink, star: 2));
        Assert.Equal(new Marks(Points: 40 + 60 + 30), Waiting);
        Restart();
        Assert.Equal(new Marks(Points: 130), Waiting);
    }

    [Fact]
    public void Five_lit_entries_complete_a_set()
    {
        for (int rarity = Rarity.Blue; rarity <= Rarity.Red; rarity++)
        {
            Assert.False(Book.checkFireSet(Entry("core7_0_1", Rarity.Blue)));
            Player.curLevel = Consts.CoresOpenAt;
            Book.NoteCore(Item("core7_0_" + rarity));
            Book.fireOneCore(Entry("core7_0_1", rarity));
        }
        Assert.True(Book.checkFireSet(Entry("core7_0_1", Rarity.Blue)));
        Assert.False(Book.checkFireSet(Entry("core7_tu_8", Rarity.Pink, star: 1)));
    }

    [Fact]
    public void Unknown_rows_of_a_save_are_left_out_and_lost_ones_come_back()
    {
        Save("Player_Honor_Pet_Pro", "pet1,0,1,x,0,0,0|dodo,2,2,2,2,2,2|pet2,2");
        Restart();
        Assert.Equal(
            Enumerable.Range(1, 21).Select(pet => "pet" + pet),
            Book.PetRows.Keys.Select(k => k.pb_key)
        );
        Assert.Equal(new Marks(Pets: 1, Points: 10), Waiting);
    }
}
