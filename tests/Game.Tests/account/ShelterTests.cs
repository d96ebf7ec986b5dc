/*
 * Checks the shelter's costs, its room for survivors, the chance to find them and the levels of
 * shelter and machines. The tests change Account, Player or Registry directly, call the method
 * that recounts or draws, and read the result. Draws by chance are repeated a thousand times and
 * compared with a range.
 */
namespace EmberWilds.Tests;

public class ShelterTests : AccountGame
{
    [Fact]
    public void Research_lowers_the_cost_of_the_shelters_next_level_only_once()
    {
        int need = Account.ShelterRecord!.need_food;
        Player.ShelterCostCut = 0.25f;
        Account.RefreshShelterNeeds();
        Account.RefreshShelterNeeds();
        // The cut is rounded up: a need of 101 would fall by 26, since 25.25 becomes 26, and leave
        // 75. A second cut on top of the first would give less.
        Assert.Equal(need - (int)Math.Ceiling(need * 0.25), Account.ShelterRecord.need_food);
        // The row in the table must keep its value, because each refresh starts from the uncut
        // need.
        Assert.Equal(need, GdeRootUtil.getRootData<GDEBaseCityRootData>("baseCity_1")!.need_food);
    }

    [Fact]
    public void The_shelter_takes_in_survivors_until_it_is_full()
    {
        int room = Account.ShelterRecord!.survivor_count;
        // The loop runs once more than there is room, so the last survivor finds the shelter full.
        for (int i = 0; i <= room; i++)
            Account.addOneSurvivor();
        Assert.Equal((room, room), (Account.Survivors, Account.FreeSurvivors));
        Assert.False(Account.DrawSurvivor(SurvivorFrom.Chapter));
        Restart();
        Assert.Equal(room, Account.FreeSurvivors);
    }

    [Fact]
    public void Survivors_on_a_running_mission_are_not_available()
    {
        Account.Survivors = 5;
        Player.SurvivorMissions.Missions =
        [
            Mission(SurviorQuestObj.Running, people: 2),
            Mission(SurviorQuestObj.Finished, people: 2),
            Mission(SurviorQuestObj.Running, people: 1),
        ];
        Account.CountFreeSurvivors();
        // Two and one of the five are away, which leaves two. The people of the finished mission
        // are back.
        Assert.Equal(2, Account.FreeSurvivors);
        Player.SurvivorMissions.Missions.Add(Mission(SurviorQuestObj.Running, people: 9));
        Account.CountFreeSurvivors();
        // Twelve people are now away from a shelter of five, and the count stops at zero instead
        // of going to -7.
        Assert.Equal(0, Account.FreeSurvivors);

        static SurviorQuestObj Mission(int state, int people) =>
            new(new(), state, $"{ItemKey.Biscuit}*1", end: Noted.None, advertSeen: Noted.No)
            {
                SurvivorsNeeded = people,
            };
    }

    [Fact]
    public void A_survivor_who_was_promised_for_a_map_is_sure_to_turn_up_there()
    {
        Registry.MapOfSureSurvivor = Player.getCurMapId();
        Assert.True(Account.DrawSurvivor(SurvivorFrom.Chapter));
        // The promise is used up by one draw, in memory and in the save, so the thousand draws
        // below go by chance alone.
        Assert.Equal((0, "0"), (Registry.MapOfSureSurvivor, Saved("chapter_has_survior_map_id")));
        int met = Enumerable.Range(0, 1000).Count(_ => Account.DrawSurvivor(SurvivorFrom.Chapter));
        Assert.InRange(met, 340, 460);
    }

    [Theory]
    [InlineData(0, 0f, 100)]
    [InlineData(MotorcycleLook.Survivors, 0.25f, 100 + 250)]
    [InlineData(MotorcycleLook.ExperienceAndSurvivors, 0.25f, 100 + 250)]
    public void A_skin_of_the_motorcycle_helps_to_find_survivors(
        int effect,
        float value,
        int expectedOfThousand
    )
    {
        if (effect > 0)
            WearSkin(group: SkinGroup.Motorcycle, effect, value);
        int met = Enumerable.Range(0, 1000).Count(_ => Account.DrawSurvivor(SurvivorFrom.Sweep));
        // The skin's 0.25 is added to a chance of about a tenth, giving some 350 of 1000. The
        // margin of 60 is about four standard deviations, so chance alone hardly ever fails the
        // test.
        Assert.InRange(met, expectedOfThousand - 60, expectedOfThousand + 60);
    }

    [Fact]
    public void Levels_of_shelter_and_machines_outlast_a_restart()
    {
        Account.RaiseShelter();
        Account.RaiseDrill();
        Account.RaiseLumberMachine();
        Restart();
        Assert.Equal(
            ("baseCity_2", "make_sys_zuan_2", "make_sys_famu_2"),
            (Account.ShelterRecord!.Key, Account.DrillRecord!.Key, Account.LumberMachineRecord!.Key)
        );
    }
}
