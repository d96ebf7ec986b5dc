/*
 * Checks the small helpers in Util and ClacUtil: colours and names of ranks, texts for numbers and
 * times, word lists, geometry, random draws, unique keys and limited tips. Most of them turn
 * arguments straight into a result and are compared with fixed values. The periods and the keys
 * also depend on Registry's server day or time and on saved records, so those tests change that
 * state between calls, and the order of the calls matters. Each test case starts with its own
 * TestGame.
 */
using System.Numerics;
using Engine;

namespace EmberWilds.Tests;

public sealed class HelperTests : IDisposable
{
    private readonly TestGame _game = new();

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(0, "[FFFFFF]", 200, 200, 200, "白色品质")]
    [InlineData(Rarity.Purple, "[D644FF]", 214, 68, 255, "紫色品质")]
    [InlineData(Rarity.Pink, "[FF38BB]", 255, 56, 187, "超级粉色品质")]
    [InlineData(9, "[FFFFFF]", 255, 255, 255, "白色品质")]
    [InlineData(-1, "[FFFFFF]", 255, 255, 255, "白色品质")]
    public void Each_rarity_has_its_colours_and_its_name(
        int rarity,
        string code,
        int red,
        int green,
        int blue,
        string name
    ) =>
        Assert.Equal(
            (code, Colour.FromBytes(red, green, blue), name),
            (Util.getColorByRarity(rarity), Util.getColor32ByRarity(rarity), Util.QualityName(rarity))
        );

    [Theory]
    [InlineData(0, Rarity.White, "[5BC6FB]")]
    [InlineData(1, Rarity.Green, "[44FF45]")]
    [InlineData(4, Rarity.Blue, "[4767FF]")]
    [InlineData(12, Rarity.Red, "[FF082B]")]
    [InlineData(13, Rarity.Pink, "[FF38BB]")]
    [InlineData(99, Rarity.Pink, "[FF38BB]")]
    public void The_rarity_rises_with_every_second_tier(int step, int rarity, string code) =>
        Assert.Equal(
            (rarity, code, Util.getColor32ByRarity(rarity)),
            (Util.RarityOfStep(step), Util.getColorByEqBreakStepForStr(step), Util.getColorByJiJiaStep(step))
        );

    [Theory]
    [InlineData(19, "[5BC6FB]")]
    [InlineData(20, "[44FF45]")]
    [InlineData(119, "[FF7308]")]
    [InlineData(140, "[FF082B]")]
    [InlineData(141, "[FF38BB]")]
    public void A_mech_part_changes_its_colour_every_20_levels(int level, string code) =>
        Assert.Equal(code, Util.getColorByJiJiaLevel(level));

    [Fact]
    public void Each_difficulty_has_its_colours()
    {
        // The text and the colour of a difficulty are separate choices and need not agree: for 0
        // one is red and the other a light green. A change to one therefore does not carry over to
        // the other.
        Assert.Equal(
            ("[FD0000]", Colour.FromBytes(187, 255, 182)),
            (Util.getColorStrByDifficult(0), Util.getColorByDifficult(0))
        );
        Assert.Equal(
            ("[CD1AFB]", Colour.FromBytes(205, 26, 255)),
            (Util.getColorStrByDifficult(Difficulty.Nightmare), Util.getColorByDifficult(Difficulty.Nightmare))
        );
        Assert.Equal(
            ("[FD0000]", Colour.FromBytes(255, 56, 187)),
            (Util.getColorStrByDifficult(Difficulty.Annihilation), Util.getColorByDifficult(Difficulty.Fading))
        );
    }

    [Theory]
    [InlineData(99999, "99999")]
    [InlineData(100000, "10万")]
    [InlineData(123456, "12.3万")]
    public void A_great_power_rating_is_written_in_units_of_ten_thousand(int power, string text) =>
        Assert.Equal(text, Util.powerToStr(power));

    [Theory]
    [InlineData(0.125f, 1, "12.5%", "12.5%")]
    [InlineData(0.5f, 2, "50%", "50.00%")]
    [InlineData(0, 1, "0%", "0%")]
    [InlineData(0.1234f, 0, "13%", "13%")]
    [InlineData(0.0001f, 4, "1%", "1%")] // four decimals are more than allowed, so none are shown
    public void Shares_are_written_in_per_cent(float rate, int decimals, string text, string fixedText) =>
        Assert.Equal(
            (text, fixedText),
            (ClacUtil.PercentOf(rate, decimals), ClacUtil.valToRateTxtF(rate, decimals))
        );

    [Fact]
    public void Spans_of_time_and_countdowns_are_written_in_words()
    {
        var now = new DateTime(2026, 3, 2);
        // For a time that has passed, the first method puts a minus before both parts, while the
        // second returns an empty text.
        Assert.Equal(
            ("-1小时-30分钟", ""),
            (
                ClacUtil.HoursAndMinutes(now.AddMinutes(-90), now),
                ClacUtil.twoTimeSkipMin2(now.AddMinutes(-90), now)
            )
        );
        // Begun hours are cut off: 47.9 hours are one day and 23 hours.
        Assert.Equal(
            ("1天23小时", "2天0小时"),
            (ClacUtil.DaysAndHours(now.AddHours(47.9), now), ClacUtil.DaysAndHours(now.AddHours(48), now))
        );
        // Less than an hour gets a text of its own, unless begun hours count. Then half an hour is
        // written as one.
        Assert.Equal(
            ("<1小时", "1小时"),
            (
                ClacUtil.DaysAndHours(now.AddHours(0.5), now),
                ClacUtil.DaysAndHours(now.AddHours(0.5), now, countsBegunHour: true)
            )
        );
        // 3725 seconds are 1 hour, 2 minutes and 5 seconds; without hours the 1 is simply left out
        // and not added to the minutes. 90061 seconds are a day, an hour, a minute and a second,
        // and from a day on the hours stay.
        Assert.Equal(
            ("1:02:05", "02:05", "1天 1:01:01"),
            (
                ClacUtil.DurationText(3725),
                ClacUtil.DurationText(3725, withoutHoursBelowADay: true),
                ClacUtil.DurationText(90061, withoutHoursBelowADay: true)
            )
        );
        // Times are rounded to whole seconds.
        Assert.Equal(("0:01:00", "0:00:00"), (ClacUtil.DurationText(-59.5), ClacUtil.DurationText(0.5)));
        // In spite of its name, this method returns true once a week has passed
        Assert.Equal(
            (true, false),
            (ClacUtil.InSameWeek(now, now.AddDays(7)), ClacUtil.InSameWeek(now, now.AddDays(7).AddHours(-1)))
        );
        // Below a minute the seconds are cut to a whole number, so 59.9 gives 59. From 60 on,
        // minutes and seconds follow without leading zeros.
        Assert.Equal(
            ("59s", "1:0", "2:5"),
            (
                Util.convertLeftTime(seconds: 59.9f),
                Util.convertLeftTime(seconds: 60),
                Util.convertLeftTime(seconds: 125)
            )
        );
    }

    /// <summary>The first three periods have ten days each, and all later ones fifteen.</summary>
    [Theory]
    [InlineData(10, 1)]
    [InlineData(30, 3)]
    [InlineData(31, 4)]
    [InlineData(45, 4)]
    [InlineData(46, 5)]
    public void Ranking_periods_follow_the_servers_age(int days, int period)
    {
        // Day 30 ends the third period. Days 31 to 45 are the fourth, and day 46 begins the fifth.
        Registry.ServerDay = days;
        Assert.Equal(period, ClacUtil.CurrentPowerSeason());
        Assert.True(ClacUtil.getPowerRankEndDay(period) >= Registry.ServerFirstDay.AddDays(days));
    }

    [Fact]
    public void Texts_can_be_read_as_lists_of_words()
    {
        // A list without a comma leaves no rest, and a leading comma makes the first word empty.
        foreach (var (list, first, rest) in new[] { ("a,b,c", "a", "b,c"), ("a", "a", ""), (",b", "", "b") })
            Assert.Equal((first, rest), (Util.getFirstByStrArr(list), Util.delFirstByStrArr(list)));
        // An empty word list matches any text. Otherwise it is enough that one word occurs
        // somewhere in the text.
        Assert.Equal(
            (true, true, false),
            (
                Util.hasSomeString("", "any"),
                Util.hasSomeString("ab,cd", "xxcdxx"),
                Util.hasSomeString("ab", "xx")
            )
        );
        // A place outside the array gives "0" instead of an exception, and joinStr puts the
        // separator after the last word too.
        Assert.Equal(("0", "a,b,"), (Util.getValInArr(["x"], place: 1), Util.joinStr(",", ["a", "b"])));
    }

    [Fact]
    public void Angles_and_crossing_points_are_right()
    {
        Assert.Equal(-90, Util.Angle3Pos(origin: default, new(1, 0), new(0, 1)), 0.01f); // upwards counts as negative
        Assert.Equal(90, Util.Angle3Pos(origin: default, new(1, 0), new(0, -1)), 0.01f);
        // Only the distance from the centre is checked, not where on the circle the point lies.
        Assert.Equal(3, Util.GetCirclePoint(radius: 3).Length(), 0.001f);
        Assert.Equal(new Vector2(1, 1), ClacUtil.GetCrossPoint(default, new(2, 2), new(0, 2), new(2, 0)));
        // The first line is vertical and has no finite slope, so it needs separate treatment. Two
        // vertical lines never meet, which the next check expects as zero.
        Assert.Equal(new Vector2(1, 2), ClacUtil.GetCrossPoint(new(1, 0), new(1, 5), default, new(1, 2)));
        Assert.Equal(Vector2.Zero, ClacUtil.GetCrossPoint(new(1, 0), new(1, 5), new(2, 0), new(2, 1)));
    }

    [Fact]
    public void Shuffling_and_drawing_from_lists_keeps_to_the_rules()
    {
        Assert.Equal([2, 1], ClacUtil.Shuffle<int>([1, 2])); // a list of two always changes its order
        // Both ends belong to the range. The draws take as many numbers as are left, so the result
        // is certain once it is sorted.
        Assert.Equal([1, 2, 3], ClacUtil.DrawDifferent(count: 3, least: 1, most: 3).Order());
        Assert.Equal([1, 3], ClacUtil.DrawDifferent(count: 2, least: 1, most: 3, except: [2]).Order());
        var item = new CollectObj(ItemKey.Biscuit, 1, withoutAffixes: true);
        // The result is an index, and empty slots are never drawn. With one item in the list
        // chance has no say: it is 2, and -1 if there is nothing to draw.
        Assert.Equal(
            (-1, 2),
            (Util.getRndItemInList([null, null]), Util.getRndItemInList([null, null, item]))
        );
    }

    [Fact]
    public void Keys_of_items_never_repeat_and_those_of_mails_only_after_twenty_thousand()
    {
        // A key is the server's date and a number that starts at 1 and begins again on a later
        // day.
        Assert.Equal(("20260302^1", "20260302^2"), (Util.genItemLocalKey(), Util.genItemLocalKey()));
        Registry.LastServerTime = Registry.LastServerTime.AddDays(1);
        Assert.Equal("20260303^1", Util.genItemLocalKey());
        // When the server's time goes back, the later date is kept and the count goes on.
        // Returning to the earlier date could give out its keys a second time.
        Registry.LastServerTime = Registry.LastServerTime.AddDays(-1);
        Assert.Equal("20260303^2", Util.genItemLocalKey());
        // Mails made locally get negative numbers that count down from -1.
        Assert.Equal((-1, -2), (Util.genMailLocalKey(), Util.genMailLocalKey()));
        SaveUtil.WriteRecord("mail_local_key_idx", "-20000"); // the lowest number that a key can have
        Assert.Equal(-1, Util.genMailLocalKey());
    }

    [Fact]
    public void A_new_key_is_unique_even_if_the_save_has_lost_the_counter()
    {
        // The bag holds number 12 for today while no counter has been saved, so the next key must
        // be 13. The second item has no key of its own and must not disturb the search.
        _game.Player.Bag = new PlayerItemListObj
        {
            Items =
            [
                new(ItemKey.Biscuit, 1, withoutAffixes: true) { OwnKey = "20260302^12" },
                new("food2", 1, withoutAffixes: true),
            ],
        };
        Assert.Equal("20260302^13", Util.genItemLocalKey());
        // -1 and -3 are taken. The first new key is therefore -2, and the second jumps over -3 to
        // -4.
        SaveUtil.saveOneMail(new MailInfoData(id: -1, "a", content: ""));
        SaveUtil.saveOneMail(new MailInfoData(id: -3, "b", content: ""));
        Assert.Equal((-2, -4), (Util.genMailLocalKey(), Util.genMailLocalKey()));
    }

    [Fact]
    public void A_tip_is_shown_only_as_often_as_allowed()
    {
        // With counts false the call only asks and uses nothing up. So the first call is free, the
        // next two use up the limit of 2, and after that even a mere question is answered with
        // false.
        bool Shown(bool counts) => Util.HappensAtMost("tut9", mostTimes: 2, counts);
        Assert.Equal(
            [true, true, true, false, false],
            new[]
            {
                Shown(counts: false),
                Shown(counts: true),
                Shown(counts: true),
                Shown(counts: true),
                Shown(counts: false),
            }
        );
        // The record for "tut9" must not be taken for one of "tut", although the name begins the
        // same way.
        Assert.True(Util.MarkFirstTime("tut"));
    }
}
