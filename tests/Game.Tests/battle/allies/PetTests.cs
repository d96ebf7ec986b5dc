/*
 * Runs pets in a small fighting yard and checks who comes along, how they walk, what they fetch
 * and which skills they cast. A test puts pets into numbered slots with Pet or Hero.showPet, posts
 * monsters or drops items, lets game time pass with Play or RunUntil, and then reads positions,
 * cooldowns or the bag. Player, Hero, World and the helpers come from AllyYard, so a test starts
 * with what that yard sets up.
 */
using System.Numerics;

namespace EmberWilds.Tests;

public sealed class PetTests : AllyYard
{
    private const string Drone = "pet20_0_7";

    [Fact]
    public void Pets_of_the_last_two_slots_come_along_only_with_five_stars()
    {
        // InSlots counts from 0 but PetSlots.Pet counts from 1. The four stars therefore belong to
        // slot 3, which stays empty, and the five stars to slot 4, whose pet appears.
        var slots = Player.Pets.InSlots;
        (slots[0], slots[1], slots[2], slots[3]) = (null, PetItem(), PetItem(), PetItem());
        (slots[2]!.PetStars, slots[3]!.PetStars) = (4, 5);
        Hero.showPet();
        Assert.Equal(
            [false, true, false, true],
            Enumerable.Range(1, 4).Select(slot => PetSlots.Pet(slot) != null)
        );
        Assert.False(Hero.FirstPetExists());

        var old = PetSlots.Pet(number: 2)!;
        // Filling slot 2 again must remove the pet that stood there. The form changes only the
        // animation: Kind stays pet_20 while anim.Kind becomes pet_snow.
        var changed = PetItem(Drone);
        changed.FormOfPet = PetForm.Snowman;
        var snowman = Pet(changed, slot: 2);
        Assert.Equal((false, "pet_snow", Pet_All_Pb.pet_20), (old.Exists, snowman.anim.Kind, snowman.Kind));
    }

    [Fact]
    public void A_pet_that_looks_like_a_snowman_still_throws_its_balls()
    {
        var drone = PetItem(Drone);
        drone.FormOfPet = PetForm.Snowman;
        var snowman = Pet(drone);
        var monster = Post(new(0.8f, 0));
        snowman.playBossSkill_flyBall();
        Play(2);
        Assert.True(Lost(monster) > 0);
    }

    [Fact]
    public void A_pet_catches_up_with_the_hero_and_is_fetched_when_it_is_lost()
    {
        var pet = Pet(PetItem());
        Hero.Position = new(4, 0);
        Play(3);
        Assert.InRange(Util.DistanceToPlayer(pet.Position), 0.4f, 0.5f);
        Assert.Contains(pet.anim.State, pet.actionArr);

        // The hero now stands three units beyond the distance at which a pet counts as lost, and
        // the pet has only 1.1 seconds to be near him again.
        Hero.Position = pet.Position - new Vector2(Walker.LostDistance + 3, 0);
        Play(1.1f);
        Assert.True(Util.DistanceToPlayer(pet.Position) < 0.5f);

        Hero.AllowsCompany = false;
        Hero.hidePet();
        Hero.setPlayerPos(new(0, 5), whoComesAlong: WhoComesAlong.All);
        // Both pets must be off: the one that was out already, and one that is made after company
        // was forbidden.
        Assert.False(pet.IsSwitchedOn || Pet(PetItem(), slot: 2).IsSwitchedOn);
    }

    [Fact]
    public void A_corgi_does_not_bark_each_time_its_animation_repeats()
    {
        var corgi = Pet(PetItem());
        corgi.Kind = Pet_All_Pb.pet_4;
        int barks = 0;
        // The ten calls come 3.6 seconds apart, the last 32.4 seconds after the first. A bark at
        // each call would give ten instead of three.
        for (int turn = 0; turn < 10; turn++)
        {
            corgi.PetCall();
            barks += World.Sounds.Voices.Count(voice => voice.Name == "pet_ke_ji");
            Play(3.6f);
        }
        Assert.Equal(3, barks);
    }

    [Fact]
    public void Two_pets_share_the_fetching()
    {
        V_Pet[] pets = [Pet(PetItem()), Pet(PetItem(), slot: 2)];
        var dropper = World.Scenes.Make("dropper");
        foreach (float x in (float[])[-4, 4])
        {
            dropper.Position = new(x, 0);
            Util.dropOneItem(dropper, new CollectObj(ItemKey.HandgunBullets, 1));
        }
        // The product is negative only while the pets are on opposite sides, as with -2.1 * 2 =
        // -4.2. Two pets that run to the same item give a positive product and fail here.
        Assert.True(RunUntil(() => pets[0].Position.X * pets[1].Position.X < -4, mostSeconds: 3));
        var rounds = Player.Bag.Items.Find(item => item.Key == ItemKey.HandgunBullets)!;
        int before = rounds.count;
        Assert.True(RunUntil(() => rounds.count == before + 2, mostSeconds: 3));
    }

    [Fact]
    public void After_a_long_talk_a_pet_still_fetches_what_it_was_running_to()
    {
        var pet = Pet(PetItem());
        int before = Player.Bag.getItem(ItemKey.HandgunBullets)!.count;
        var dropper = World.Scenes.Make("dropper");
        dropper.Position = new(-6, 0);
        Util.dropOneItem(dropper, new CollectObj(ItemKey.HandgunBullets, 1));
        Assert.True(RunUntil(() => pet.tarItem != null, mostSeconds: 2));
        Registry.InControl = Guide.Scene;
        // The scene keeps control for 12 seconds, longer than this limit, so a pet whose limit ran
        // on during the talk would have dropped its target.
        const float givesUpAfterSeconds = 10;
        Play(givesUpAfterSeconds + 2);
        Registry.InControl = Guide.Player;
        Assert.True(
            RunUntil(() => Player.Bag.getItem(ItemKey.HandgunBullets)!.count > before, mostSeconds: 4)
        );
    }

    [Fact]
    public void A_pet_stays_at_the_heros_side_while_the_bag_is_full()
    {
        var pet = Pet(PetItem());
        var bag = Player.Bag;
        // CellsInUse is brought up to date by CountCells, so the count is repeated after each
        // added hat. Without that the loop would not end.
        for (bag.CountCells(); bag.CellsInUse < BagRules.CellLimit; bag.CountCells())
            bag.Items.Add(new CollectObj("hat_10_1", 1));
        var dropper = World.Scenes.Make("dropper");
        dropper.Position = new(-4, 0);
        Util.dropOneItem(dropper, new CollectObj(ItemKey.HandgunBullets, 1));
        Play(3);
        Assert.InRange(pet.Position.X, -2, 2);
    }

    [Fact]
    public void A_pet_soon_thaws_a_frozen_hero_if_its_skill_is_ready()
    {
        var item = PetItem(skills: "p_s_5"); // this skill thaws the hero
        item.PetStars = 1;
        var pet = Pet(item);
        // No game time passes at scale 0, so the two seconds must take nothing off the cooldown,
        // which starts at 80% of its full length.
        World.Clock.Scale = 0;
        Play(2);
        World.Clock.Scale = 1;
        float rest = item.PetSkills[0].cd * 0.8f;
        Assert.Equal(rest, pet.skill_cd_times[0]);

        // Lets the cooldown run out with three seconds to spare, so that the skill is ready before
        // the hero freezes.
        Play(rest + 3);
        Body.addBuff(new BuffObj(BuffKey.Freeze, seconds: 10), alwaysLands: true);
        Play(0.2f);
        Assert.True(Registry.IsFrozen);
        Play(0.2f);
        Assert.False(Registry.IsFrozen);
        // Casting sets the cooldown back to the same 80%. The half second allows for the time
        // played since the cast.
        Assert.InRange(pet.skill_cd_times[0], rest - 0.5f, rest);
    }

    [Fact]
    public void A_pet_that_freezes_monsters_stops_at_the_first_one_out_of_reach()
    {
        var item = PetItem(skills: "p_s_33");
        var pet = Pet(item);
        V_Monster[] monsters = [Post(new(1, 0)), Post(new(2, 0)), Post(new(0, 1))];
        Vector2 outOfReach = new(7, 0);
        monsters[1].Position = outOfReach;
        Assert.True(pet.checkCastSkill(item.PetSkills[0]));
        // The third monster is near enough, but it stays free because the search ends at the
        // second one, seven units away.
        Assert.Equal([true, false, false], monsters.Select(monster => monster.freezeEffect!.Active));
    }

    [Fact]
    public void A_pet_that_breaks_guards_can_do_so_again_at_once()
    {
        const int noGuardLeft = 3;
        Pet(PetItem(skills: "p_s_28")).skill_cd_times[0] = 0;
        var monster = Post(new(1, 0));
        // The second round starts only 0.04 seconds after the first, so a cooldown set by the
        // first break would leave the monster invulnerable.
        for (int i = 0; i < 2; i++)
        {
            monster.IsInvulnerable = true;
            Play(0.04f);
            Assert.Equal((false, noGuardLeft), (monster.IsInvulnerable, monster.TimesGuarded));
        }
    }

    [Fact]
    public void A_pet_on_show_strolls_round_its_place()
    {
        var pet = World.Templates.Make("LoadPrefab/Pet/pet7")!.Get<V_Pet>();
        pet.IsOnShow = true;
        pet.initAi(slot: 1, PetItem("pet7_0_5"));
        const float strollRadius = 1;
        // The place is set after initAi, so the pet must stroll round where it stands now and not
        // round where it was made.
        var home = pet.Position = new(9, 0);
        for (int i = 0; i < 5; i++)
        {
            Play(3);
            // The lower bound proves that the pet has moved at all, and the upper one leaves 0.01
            // for rounding.
            Assert.InRange(Vector2.Distance(home, pet.Position), 0.01f, strollRadius + 0.01f);
        }
    }
}
