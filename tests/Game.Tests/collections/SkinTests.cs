/*
 * Checks that skins are owned, worn, unlocked and saved by group, and that only a worn skin brings
 * its bonuses. Tests change the skins in the lists of SkinService or write the record
 * cur_skin_list themselves, then restart so that the service reads it back. WornSkin gives the
 * position of the skin counted from 1, and 0 when none is worn.
 */
namespace EmberWilds.Tests;

public sealed class SkinTests : AccountGame
{
    private SkinService Skins => Account.Skins;

    [Fact]
    public void A_new_account_owns_no_skins()
    {
        const int skinsInTable = 45;
        Assert.Equal(skinsInTable, Skins.ByGroup.Values.Sum(group => group.Count));
        Assert.All(
            Skins.ByGroup.Values.SelectMany(group => group),
            s => Assert.Equal((0, false), (s.OwnedStage, s.IsWorn))
        );
        // Without a worn skin the questions about a group answer with false or 0 instead of
        // failing.
        Assert.False(Skins.HasBonus(SkinGroup.Science, bonusKind: 2));
        Assert.Equal(0f, Skins.BonusOf(SkinGroup.Science, bonusKind: 2));
        Assert.Equal(0, Skins.WornSkin(SkinGroup.Science));
        Assert.Equal(0, Skins.getCurSysSkinTypeByGroup(SkinGroup.Science));
    }

    [Theory]
    // Keys of bonuses: the group, the skin, and the number of the bonus
    [InlineData(SkinGroup.Bed, new[] { "skin_8_7_1" })]
    [InlineData(SkinGroup.PiggyBank, new[] { "skin_9_7_1", "skin_9_7_2" })]
    [InlineData(SkinGroup.LetterBox, new[] { "skin_10_7_1", "skin_10_7_2", "skin_10_7_3" })]
    public void A_skin_that_is_made_twice_brings_the_bonuses_of_its_super_form(int group, string[] bonuses)
    {
        // The last skin of the group is the one with a super form. Its bonuses come from one to
        // three rows, so the result is a list.
        var best = Skins.getSkinListByGroup(group)[^1];
        best.OwnedStage = SkinRules.Ultimate;
        Skins.Wear(best);
        // Wear alone is not relied on to keep the change; the save comes before the restart.
        Skins.saveAllSkinInfo();
        Restart();
        Assert.Equal(bonuses, Skins.getCurSkinBaseByGroup(group).Select(b => b.Key));
    }

    [Fact]
    public void Only_one_skin_of_a_group_can_be_worn()
    {
        var group = Skins.getSkinListByGroup(SkinGroup.Science);
        group[1].OwnedStage = group[2].OwnedStage = 1;
        // Index 2 is the third skin, hence 3 below. Wearing index 1 afterwards has to take it off.
        Skins.Wear(group[2]);
        Assert.Equal(3, Skins.WornSkin(SkinGroup.Science));
        Skins.Wear(group[1]);
        Assert.Equal((2, false), (Skins.WornSkin(SkinGroup.Science), group[2].IsWorn));
        var worn = group[1].Record;
        Assert.Equal(worn.effect_value_float, Skins.BonusOf(SkinGroup.Science, worn.effect_type));
        // The same kind of bonus must not leak into another group.
        Assert.False(Skins.HasBonus(SkinGroup.Motorcycle, worn.effect_type));
        Skins.saveAllSkinInfo();
        // A skin is "owned,worn". # separates the skins of a group, and | the groups
        Assert.StartsWith("0,0#1,1#1,0#0,0|0,0#0,0", Saved("cur_skin_list"));
    }

    [Theory]
    // The skin opens at the player's level 10, or at the shelter's level 5. One that the player owns is always open
    [InlineData(SkinItemObj.OpensByPlayerLevel, 9, 10, 0, false)]
    [InlineData(SkinItemObj.OpensByPlayerLevel, 10, 10, 0, true)]
    [InlineData(SkinItemObj.OpensByShelterLevel, 99, 4, 0, false)]
    [InlineData(SkinItemObj.OpensByShelterLevel, 99, 5, 0, true)]
    [InlineData(SkinItemObj.OpensByShelterLevel, 99, 4, 1, true)]
    [InlineData(3, 99, 99, 0, false)]
    public void Skins_open_by_level(int rule, int playerLevel, int shelterLevel, int owned, bool isOpen)
    {
        (Player.curLevel, Account.ShelterLevel) = (playerLevel, shelterLevel);
        // Levels are set on the account first, because checkUnLock compares them with the record.
        // A rule that is neither of the two, such as 3, stays closed even at level 99.
        var skin = new SkinItemObj(
            new GDESkinRootData
            {
                open_rule = rule,
                open_rule_val = rule == SkinItemObj.OpensByPlayerLevel ? 10 : 5,
            },
            owned,
            isWorn: false,
            superForms: null
        );
        // Level 99 of the player does not help a skin that asks for the shelter's level: at
        // shelter level 4 only the owned one opens.
        skin.checkUnLock();
        Assert.Equal(isOpen, skin.IsUnlocked);
    }

    [Fact]
    public void A_damaged_entry_loses_only_its_own_skin()
    {
        // A skin is "owned,worn". # separates the skins of a group, and | the groups
        Save("cur_skin_list", "x,0#1,1#2,0|1,1");
        // The unreadable "x" becomes 0, and the fourth skin, which the record lacks, also gets 0.
        // The second group is read as usual, and a group that is missing altogether has nothing
        // worn.
        Restart();
        // The third skin has no super forms. The record says that it is owned twice, which counts as once
        Assert.Equal([0, 1, 1, 0], Skins.getSkinListByGroup(SkinGroup.Science).Select(s => s.OwnedStage));
        Assert.Equal(
            (2, 1, 0),
            (
                Skins.WornSkin(SkinGroup.Science),
                Skins.WornSkin(SkinGroup.Motorcycle),
                Skins.WornSkin(SkinGroup.Craftsman)
            )
        );
    }

    [Fact]
    public void A_saved_skin_that_is_worn_but_not_owned_brings_nothing()
    {
        // The first skin is marked as worn with an owned stage of 0. The second group has a skin
        // that is both, which shows that the record itself was read.
        SaveUtil.WriteRecord("cur_skin_list", "0,1#0,0#0,0#0,0|1,1");
        Restart();
        Assert.Equal(
            (0, 1),
            (
                Skins.getCurSkinBaseByGroup(SkinGroup.Science).Count,
                Skins.getCurSkinBaseByGroup(SkinGroup.Motorcycle).Count
            )
        );
    }
}
