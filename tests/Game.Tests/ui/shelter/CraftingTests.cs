/*
 * Checks what crafting takes and gives, at the workbench and at the smith. The tests put known
 * amounts of material into the bag, make an item through the window or the row, and compare the
 * counts, mostly after a restart to see that they were saved. The last test only reads the recipes
 * and looks up each material.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class CraftingTests
{
    /// <summary>
    /// Seven pieces at two each make three bandages and leave one piece over, too few for another.
    /// </summary>
    private const int Cloth = 7,
        ClothForOne = 2;

    [Fact]
    public void The_workbench_makes_one_item_or_as_many_as_possible()
    {
        using var session = new Session(
            new SessionSetup { Account = Account.Mid, Prepare = player => Give(player, ItemKey.Cloth, Cloth) }
        );
        int before = Purse.Held(ItemKey.Bandage);
        Ways.Find("crafting")!.Walk(session);

        session.Tap("makeUseBtn_1");
        // A second tap straight after the first must not make a second bandage: one is added and 7
        // - 2 = 5 pieces are left.
        session.TapAtOnce(session.Find("makeUseBtn_1"));
        Assert.Equal(
            (before + 1, Cloth - ClothForOne),
            (Purse.Held(ItemKey.Bandage), Purse.Held(ItemKey.Cloth))
        );
        // Half a second passes before the next tap, so that it is not swallowed like the double
        // tap above.
        session.Run(0.5f);
        // Asks for ten, but 5 pieces are enough for only two. The one piece left over turns the
        // button for a single item off.
        session.Tap("makeUseBtn_10");
        Assert.False(session.Find("makeUseBtn_1").Get<Engine.Button>().Usable);

        session.Restart();
        Assert.Equal(
            (before + 3, Cloth - 3 * ClothForOne),
            (Purse.Held(ItemKey.Bandage), Purse.Held(ItemKey.Cloth))
        );
    }

    [Fact]
    public void The_crafting_tab_that_opens_shows_a_recipe_of_its_own()
    {
        using var session = new Session(Account.Mid);
        Ways.Find("crafting.food")!.Walk(session);
        Assert.True(Registry.ChosenRecipe!.ItemRecord.type is ItemKind.Food or ItemKind.Water);
    }

    [Fact]
    public void The_smith_makes_a_weapon_of_exactly_its_materials()
    {
        const int firstWeapon = 6;
        using var session = new Session(new SessionSetup { Account = Account.Mid, Prepare = GiveMaterials });
        var job = session.Player.CraftsmanRecipes[firstWeapon];
        int before = Owned();
        Ways.Find("craftsman.weapon")!.Walk(session);
        session.Tap("npcMakerUseBtn");

        session.Restart();
        Assert.Equal(before + 1, Owned());
        // The bag held exactly what the recipe uses up, so each of these materials must end at 0.
        // Needs that are not used up are left out, as they stay with the player.
        Assert.All(
            Materials.Of(job).Needs.Where(need => need.IsUsedUp),
            need => Assert.Equal(0, Purse.Held(need.Key))
        );

        // Counts entries of the bag with this key, not the amount in one entry.
        int Owned() => session.Player.Bag.Items.Count(item => item.Key == job.item_key);

        static void GiveMaterials(PlayerObj player)
        {
            // Fills the list of recipes, which has to happen before one is picked from it by
            // index.
            player.initNpcMakerList();
            foreach (
                var need in Materials
                    .Of(player.CraftsmanRecipes[firstWeapon])
                    .Needs.Where(need => need.IsUsedUp)
            )
                Give(player, need.Key, need.Amount);
        }
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(1, false)]
    public void The_smith_takes_no_gem_out_of_its_socket(int socketed, bool makes)
    {
        const string gem = ItemKey.PurpleAttackGem;
        using var session = new Session(Account.Mid);
        var row = Registry.ShelterWindows.uiNpcMakerItemJsList.First(job =>
            job.Materials.Needs.Any(need => need.Key == gem)
        );
        Ways.GiveMaterials(session.Player, row.Materials);
        // Sets the gem to exactly the needed amount after the other materials were given. With one
        // of them in a socket, one too few is free, and the smith must refuse.
        var gems = session.Player.Bag.getItem(gem)!;
        (gems.count, gems.GemCountInSockets) = (
            row.Materials.Needs.Single(need => need.Key == gem).Amount,
            socketed
        );
        int before = Purse.Held(row.RecipeRecord.item_key);

        session.Talk(System_Name_All.npc_maker);
        session.Tap(row);
        // The look of the button, the answer of makeThisItem and the purse must agree, so a
        // refusal also means that nothing was made.
        Assert.Equal(makes, !Registry.ShelterWindows.npcMakerUseBtn.Refuses);
        Assert.Equal(makes, row.makeThisItem());
        Assert.Equal(makes, Purse.Held(row.RecipeRecord.item_key) > before);
    }

    [Fact]
    public void Every_recipe_of_a_late_player_asks_for_things_that_exist()
    {
        using var session = new Session(Account.Late);
        var needs = session
            .Player.WorkbenchRecipes.Concat(session.Player.CraftsmanRecipes)
            .SelectMany(recipe => Materials.Of(recipe).Needs);
        Assert.All(
            needs.Where(need => need.Amount > 0),
            // The game uses this tin in place of any item whose key no table has
            need => Assert.NotEqual(ItemKey.MonsterTin, ClacUtil.CopyOfItemRecord(need.Key).Key)
        );
    }

    /// <summary>
    /// Puts the items in without a message to the player and without an entry in the server log.
    /// </summary>
    private static void Give(PlayerObj player, string key, int count) =>
        player.Bag.Gain(new CollectObj(key, count), PlayerItemListObj.NotInServerLog, isTold: false);
}
