using static EmberWilds.MyGameGolbal;

namespace EmberWilds.Rehearsal;

// The rooms of the guild's house in which members are paid, give, trade, buy and train
public static partial class Ways
{
    private static Way[] GuildStores =>
        [
            InGuild("guild_salary", "btn_hall_salary"),
            InGuild("guild_salary", "btn_hall_salary") with
            {
                Page = "waiting",
                Needs = Having(_ => EarnSalary(daysAgo: 4, contribution: 900)),
            },
            InGuild("guild_donations", "btn_hall_donate") with
            {
                Needs = Having(player => Stock(player, new([.. Gifts.Select(gift => new Need(gift, 30))]))),
            },
            InGuild(
                "guild_donations",
                "btn_hall_donate",
                "UI_GuildDonateItem[0]/supply_1_Btn",
                "UI_GuildDonateItem[1]/supply_1_Btn",
                "UI_GuildDonateItem[2]/supply_1_Btn"
            ) with
            {
                Page = "given",
                Needs = Having(player => Stock(player, new([.. Gifts.Select(gift => new Need(gift, 30))]))),
            },
            InGuild("guild_recycling", "btn_hall_other") with
            {
                Needs = Having(player => Stock(player, new([.. Scrap.Select(scrap => new Need(scrap, 150))]))),
            },
            InGuild("guild_recycling", "btn_hall_other", "UI_GuildRecyclingItem[1]/buyBtn") with
            {
                Page = "made",
                Needs = Having(player => Stock(player, new([.. Scrap.Select(scrap => new Need(scrap, 150))]))),
            },
            InGuild("guild_shop", "btn_hall_shop") with
            {
                Needs = Having(_ => GuildData.addContribution(1500)),
            },
            new("charge", ["btnBarOpen", "ui_Guild_Btn", "btn_hall_shop", Step.Call(WayToCharge.Lead)])
            {
                Page = "over_shop",
                Account = Account.Mid,
                Day = 9,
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

    private static string[] Gifts =>
        [
            "water1",
            "material1",
            "material2",
            "material3",
            "material7",
            "material11",
            "material15",
            "material17",
            "bullet3",
            "bullet4",
        ];
    private static string[] Scrap => ["material19", "material10", "material15", "material17", "material13"];

    /// <summary>A member since so many days, who has done something for his guild.</summary>
    public static void EarnSalary(int daysAgo, int contribution)
    {
        SaveUtil.saveGuildSalaryRefreshTime(ClacUtil.timeToStr(gb_server_time.Date.AddDays(-daysAgo)));
        GuildData.addContribution(contribution);
    }

    /// <summary>Nothing is learnt yet, and there are points for a few levels.</summary>
    private static void BeginTraining(PlayerObj player)
    {
        foreach (var skill in player.guildSkillListObj.col_arr.Values.SelectMany(column => column))
            skill.curLevel = 0;
        SaveUtil.SaveGuildSkillList(player.guildSkillListObj.col_arr);
        GuildData.addContribution(300);
    }
}
