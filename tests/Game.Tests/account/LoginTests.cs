using System.Reflection;
using Engine;

namespace EmberWilds.Tests;

public class LoginTests : AccountGame
{
    /// <summary>Numbers that aren't read from the save.</summary>
    private static readonly string[] NeverSaved =
    [
        "curFreeSurvivorCount",
        "curDayGuaJiGet", // saved in the record, but never read from it
        "curSeasonWeek",
        "curActiveQuestWeek",
        "worldBossLastRank",
        "curMiJingBFightLevelTmp",
    ];

    private const int PowerQuests = 133,
        LaterPowerQuests = 163;

    private const int SeasonOfThatDay = 37;

    [Fact]
    public void A_new_account_has_the_values_of_its_first_day()
    {
        Assert.Equal(
            (Consts.MostStamina, Registry.LastServerTime.AddMinutes(30)),
            (Registry.Stamina, Account.NextStamina)
        );
        Assert.Equivalent(
            new
            {
                baseCityAdCount = 2,
                chapterRushAdCount = 2,
                tvAdCount = 2,
                otherBaseCityTvAdCount = 3,
                scienceAdCount = 2,
            },
            Account
        );
        Assert.Equal([3, 3], Account.SpecialQuestTriesLeft);
        Assert.Equivalent(
            new
            {
                // For merged pets and merged accessories: the highest rarity whose reward was taken, and the highest that was made
                curPetMakeRewardGetLevel = Rarity.White,
                curPetMakeLevel = Rarity.Green,
                curStoneMakeRewardGetLevel = 0,
                curStoneMakeLevel = Rarity.White,
            },
            Account
        );
        Assert.Equivalent(
            new
            {
                curBaseCityLevel = 1,
                curFreeSurvivorCount = 0,
                curZuanJingJiLevel = 1,
                curFaMuJiLevel = 1,
            },
            Account
        );
        Assert.Equal(
            (1, 0, Registry.LastServerTime),
            (Account.NextLoginRewardDay, Account.LoginRewardsTaken, Account.NextLoginReward)
        );
        Assert.Equal(
            (1, 4, 3),
            (Account.MeetingProficiency, Account.HeadquartersFloorsPassed, Account.MeetingRealmTriesLeft)
        );
        Assert.Equal(
            (3, SeasonNumber, Registry.LastServerTime.AddDays(2)),
            (Account.HallLikesLeft, Account.LatestHeadquartersSeason, Account.NextIdleGear)
        );
        Assert.Equal(
            (PowerQuests, LaterPowerQuests, SysObj.GiftGroups),
            (Account.OwnZonePowerQuests.Count, Account.AllZonesPowerQuests.Count, Account.WeekCardGifts.Count)
        );
        Assert.Equal((1, 4), (Account.SurvivalSeason, Account.SurvivalKeys));
        Assert.Equal(16, Account.FollowerCores.Fitted.Length);
        // Level | experience | PassKind | points | …
        Assert.Equal("1|0|0|0|0|0|0|0|0|0|0|0|0", Saved("season_info"));
        // The record of the idle reward, field by field:
        // since when the player is idle, and an unused field
        // 3, 1 and nothing: the likes left for the power ranking, its latest season, its paid seasons
        // 3, 5 and nothing: the same for the ranking of the headquarters
        // how many pieces of idle gear were taken, and when the next is due
        // 3 seven times: the likes left for the seven other rankings; then four spare fields
        Assert.Equal(
            "2026-03-02 12:00:00|0|3|1||3|5||0|2026-03-04 12:00:00|3|3|3|3|3|3|3|0|0|0|0",
            Saved("gua_ji_About")
        );
    }

    [Fact]
    public void Every_number_comes_back_as_it_was_saved()
    {
        SetTime(new DateTime(2028, 3, 2)); // some numbers are days, and the game resets days that lie in the future
        int value = 100;
        foreach (var (owner, field) in Numbers())
            field.SetValue(owner, ++value);
        (Account.PassOwned, Account.SurvivalSeason) = (PassKind.Advanced, SeasonOfThatDay);
        Account.playerResetDoubleCharge = 1; // otherwise the login would give back the double gold of the first purchases
        Account.NextLoginRewardDay = 30;
        var before = Numbers().Select(n => (n.Field.Name, n.Field.GetValue(n.Owner))).ToArray();
        SaveAll();

        Restart();

        Assert.Equal(before, Numbers().Select(n => (n.Field.Name, n.Field.GetValue(n.Owner))));
    }

    private IEnumerable<(object Owner, FieldInfo Field)> Numbers()
    {
        object[] owners = [Account, .. Account.monthCards, .. Account.timePasses, .. Account.growthFunds];
        return owners.SelectMany(o =>
            o.GetType()
                .GetFields()
                .Where(f => f.FieldType == typeof(int) && !f.IsLiteral && !NeverSaved.Contains(f.Name))
                .Select(f => (o, f))
        );
    }

    /// <summary>Calls all methods without parameters whose names begin with "save".</summary>
    private static void SaveAll()
    {
        foreach (
            var save in typeof(SaveUtil)
                .GetMethods()
                .Where(m => m.Name.StartsWith("save") && m.GetParameters().Length == 0)
        )
        {
            try
            {
                save.Invoke(null, null);
            }
            catch (TargetInvocationException error)
            {
                Log.Note($"{save.Name}: {error.InnerException!.Message}");
            }
        }
    }

    [Theory]
    [InlineData("rate_about", "4|x|2")]
    [InlineData("rate_about", "4|-7|2")]
    public void A_damaged_field_loses_only_its_own_value(string key, string record)
    {
        Save(key, record);
        Restart();
        Assert.Equal((4, 0, 2), (Account.rateGoodCount, Account.rateBadCount, Account.rateCloseCount));
    }

    [Theory]
    [InlineData("")]
    [InlineData("|||||||")]
    [InlineData("9999999999999#-1#x|_,_|#")]
    [InlineData("null")]
    public void Damaged_records_never_lock_the_player_out(string damage)
    {
        foreach (string key in SaveUtil.localDataKeyList.Where(k => !IsOfPlayer(k)).ToArray())
            Save(key, damage);
        Restart();
        Assert.Equal(PowerQuests, Account.OwnZonePowerQuests.Count);
        Game.Errors.RemoveAll(e => e.Contains("怪物罐头key"));
    }

    private static bool IsOfPlayer(string key) =>
        key is "all_keys" or "Player_Level_TalentPoint_QKey"
        || key.StartsWith("p_c_")
        || key.StartsWith("cur_");

    [Fact]
    public void Friends_are_known_by_their_whole_id()
    {
        Save("My_Friend_info", "100|2001");
        Restart();
        Assert.True(Account.isFriend("2001"));
        Assert.False(Account.isFriend("200"));
    }
}
