/*
 * Lists the routes to the guild's salary, donations, recycling, shop and skills. Every one goes
 * through InGuild, and "with" adds a page or the state that the window should show. That state is
 * written under Needs, before the steps, either as materials for the bag or as saved records with
 * guild contribution. Only the "given" page of the donations gets its state by pressing keys.
 */
namespace EmberWilds.Rehearsal;

public static partial class Ways
{
    private static Way[] GuildStores =>
        [
            InGuild("guild_salary", "btn_hall_salary"),
            InGuild("guild_salary", "btn_hall_salary") with
            {
                Page = "waiting",
                Needs = Having(_ =>
                {
                    // The two days in the record lie within the four that have passed. Day 1 reads
                    // as claimed but not claimed again for an advert, and day 2 as claimed both
                    // times.
                    EarnSalary(daysAgo: 4, contribution: 900);
                    // Four numbers for each day: the day, then 1 or 0 for "was claimed", for "can be claimed" and for "was claimed again
                    // for an advert"
                    SaveUtil.WriteRecord("guild_salary", "1_1_1_0|2_1_1_1");
                }),
            },
            InGuild("guild_donations", "btn_hall_donate") with
            {
                Needs = Having(player =>
                    GiveMaterials(player, new([.. Gifts.Select(gift => new Need(gift, 300))]))
                ),
            },
            InGuild("guild_donations", "btn_hall_donate", Give(row: 0), Give(row: 2), Give(row: 3)) with
            {
                Page = "given",
                Needs = Having(player =>
                    GiveMaterials(player, new([.. Gifts.Select(gift => new Need(gift, 300))]))
                ),
            },
            InGuild("guild_recycling", "btn_hall_other") with
            {
                Needs = Having(player =>
                    GiveMaterials(player, new([.. Scrap.Select(scrap => new Need(scrap, 150))]))
                ),
            },
            InGuild("guild_recycling", "btn_hall_other") with
            {
                Page = "made",
                Needs = Having(_ => BeginGuildDay()),
            },
            InGuild("guild_shop", "btn_hall_shop") with
            {
                Needs = Having(_ => GuildData.addContribution(1500)),
            },
            InGuild("guild_skills", "btn_hall_skill") with
            {
                Needs = Having(BeginTraining),
            },
            InGuild("guild_skills", "btn_hall_skill", "UI_GuildSkillItem[5]") with
            {
                Page = "locked",
            },
        ];

    /// <summary>
    /// The routes to the donations give 300 of each of these, so that the rows on offer can be paid
    /// for.
    /// </summary>
    private static string[] Gifts =>
        [
            ItemKey.MineralWater,
            ItemKey.Wood,
            ItemKey.Gravel,
            ItemKey.OldRadio,
            ItemKey.Screws,
            ItemKey.Wire,
            ItemKey.FineCloth,
            ItemKey.FineRope,
            ItemKey.Arrows,
            ItemKey.Fuel,
        ];
    private static string[] Scrap =>
        [ItemKey.FineScrews, ItemKey.WeaponParts, ItemKey.FineCloth, ItemKey.FineRope, ItemKey.FineMetalPlate];

    /// <summary>
    /// Presses the donation key of one row, counted from 0, and does nothing if that key isn't
    /// shown. A route therefore goes on when a row has no such key.
    /// </summary>
    private static Step Give(int row) =>
        new(session =>
        {
            string key = $"UI_GuildDonateItem[{row}]/supply_1_Btn";
            if (session.IsShown(key))
                session.Tap(key);
        });

    /// <summary>
    /// Makes the salary period begin at midnight, the given number of days before the last known
    /// server date, and then adds the contribution. With 4 days and a server date of the 10th, it
    /// begins on the 6th.
    /// </summary>
    public static void EarnSalary(int daysAgo, int contribution)
    {
        SaveUtil.saveGuildSalaryRefreshTime(
            ClacUtil.timeToStr(Registry.LastServerTime.Date.AddDays(-daysAgo))
        );
        GuildData.addContribution(contribution);
    }

    /// <summary>
    /// Writes a guild day that is already under way. The refresh time is set to the present server
    /// time so that the lists saved after it count as today's. In the record of trades, 3 and 1 are
    /// made, while 0 and 2 are still open.
    /// </summary>
    private static void BeginGuildDay()
    {
        SaveUtil.saveGuildDailyRefreshTime(ClacUtil.timeToStr(Registry.LastServerTime));
        SaveUtil.saveGuildDonateToday([0, 1, 2, 3, 4, 5]); // places in the list of all gifts
        SaveUtil.saveAlreadyGuildDonateToday([ItemKey.MineralWater, ItemKey.FineCloth, ItemKey.Screws]);
        // The place of each trade in the list of all trades, and 1 if it is made
        SaveUtil.WriteRecord("guild_donate_recycling_today", "3_1|0_0|1_1|2_0");
    }

    /// <summary>
    /// Sets the skills in all columns back to level 0 and saves them, so the window starts from the
    /// same state whatever the account had learnt. The 300 contribution is added to what is already
    /// there.
    /// </summary>
    private static void BeginTraining(PlayerObj player)
    {
        foreach (var skill in player.GuildSkills.Columns.Values.SelectMany(column => column))
            skill.curLevel = 0;
        SaveUtil.SaveGuildSkillList(player.GuildSkills.Columns);
        GuildData.addContribution(300);
    }
}
