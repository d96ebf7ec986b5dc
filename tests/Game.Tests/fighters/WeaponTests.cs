/*
 * Checks how a weapon fills and empties its clip. Gun puts matching rounds in the bag before it
 * builds the WeaponObj, because the constructor loads the clip from the bag; tests that need
 * another state then set RoundsInClip and SpareRounds themselves. Rounds reach the clip through
 * Reload or addButtle and leave through SpendShot or GiveUpRounds, and Loaded reads clip and spare
 * rounds back as one pair.
 */
namespace EmberWilds.Tests;

public sealed class WeaponTests : FighterGame
{
    /// <summary>
    /// A gun finds its rounds by this number: use_bullet_type on the weapon and subType on the
    /// bullets must agree.
    /// </summary>
    private const int Calibre = 777;

    private WeaponObj Gun(int rounds, int owner = FighterId.Player, int subType = 0)
    {
        var item = Item(ItemKind.Weapon);
        (
            item.EquipRecord!.type,
            item.EquipRecord.danjia,
            item.EquipRecord.sub_type,
            item.EquipRecord.use_bullet_type
        ) = (EquipType.Handgun, 30, subType, Calibre);
        if (rounds > 0)
            Player.Bag.Items.Add(Rounds(rounds));
        return new WeaponObj(recordKey: "", item, owner);
    }

    private static CollectObj Rounds(int count)
    {
        var rounds = Item(ItemKind.Bullets);
        (rounds.Record.subType, rounds.count) = (Calibre, count);
        return rounds;
    }

    private static (int, int) Loaded(WeaponObj weapon) => (weapon.RoundsInClip, weapon.SpareRounds);

    [Theory]
    [InlineData(45, 30, 15)]
    [InlineData(20, 20, 0)]
    [InlineData(0, 0, 0)]
    public void A_weapon_is_loaded_from_the_bag(int rounds, int clip, int spare) =>
        Assert.Equal((clip, spare), Loaded(Gun(rounds)));

    [Fact]
    public void A_worn_set_enlarges_the_clip_until_it_is_taken_off()
    {
        var gun = Gun(rounds: 45);
        Assert.Equal(1, gun.SpendShot(slot: EquipType.Handgun));
        (gun.RoundsInClip, gun.SpareRounds) = (0, 45);
        // Two pieces raise the clip from 30 to 40, so 45 rounds split into 40 and 5. Without them,
        // Reload moves the surplus 10 back to the spare rounds.
        Player.UsualGear.GunSetStep = SetStep.TwoPieces;
        Assert.True(gun.DemandReload());
        gun.Reload();
        Assert.Equal((40, 5), Loaded(gun));
        Assert.False(gun.DemandReload());
        Player.UsualGear.GunSetStep = 0;
        gun.Reload();
        Assert.Equal((30, 15), Loaded(gun));
    }

    [Fact]
    public void A_double_shot_also_works_with_the_last_round()
    {
        var gun = Gun(rounds: 1, subType: WeaponFamily.AirCannon);
        // The tuple is evaluated from left to right, so the clip is read after the shot. One round
        // counts as two shots here, and the clip stops at 0 instead of going below it.
        Assert.Equal((2, 0), (gun.SpendShot(slot: EquipType.Handgun), gun.RoundsInClip));
        Assert.False(gun.DemandReload());
    }

    [Theory]
    [InlineData(0, 0, 30, 20)]
    [InlineData(5, 0, 5, 50)]
    public void Found_rounds_load_an_empty_weapon(int clip, int spare, int clipAfter, int spareAfter)
    {
        var gun = Gun(rounds: 0);
        (gun.RoundsInClip, gun.SpareRounds) = (clip, spare);
        // An empty weapon is loaded at once, with 30 of the 50; with 5 rounds left in the clip,
        // all 50 become spare.
        gun.addButtle(Rounds(50));
        Assert.Equal((clipAfter, spareAfter), Loaded(gun));
    }

    [Fact]
    public void Spare_rounds_are_given_away_before_those_in_the_clip()
    {
        var gun = Gun(rounds: 0);
        (gun.RoundsInClip, gun.SpareRounds) = (8, 10);
        // The 10 spare rounds go first, and the clip gives the missing 2 of its 8.
        gun.GiveUpRounds(count: 12, slot: EquipType.Handgun);
        Assert.Equal((6, 0), Loaded(gun));
    }

    [Fact]
    public void Blades_need_no_bullets_and_followers_never_run_out_of_them()
    {
        var gun = Gun(rounds: 0, owner: FighterId.Follower);
        gun.RoundsInClip = 0;
        gun.Reload();
        Assert.Equal((30, 0), Loaded(gun));
        const int endless = 9999999;
        var blade = new WeaponObj(recordKey: "", Item(ItemKind.Weapon), fighter: FighterId.Player);
        Assert.Equal((endless, false), (blade.RoundsInClip, blade.DemandReload()));
    }
}
