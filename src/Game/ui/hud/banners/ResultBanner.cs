namespace EmberWilds;

/// <summary>The kinds of the banner that tells of a level or a result other than the player's own, and their words.</summary>
public static class ResultBanner
{
    public const int Science = 1,
        LimitChallenge = 6,
        Drill = 7,
        LumberMachine = 8,
        Rescue = 9,
        SpeedBattle = 10,
        Hunt = 11,
        MeleeArena = 12,
        GunArena = 13;

    /// <summary>The title is null for a kind without words.</summary>
    public static (string? Title, string Line, float Seconds) Of(int kind) =>
        kind switch
        {
            Science => ("科技升级完成", "等级提升至{0}级", 8.5f),
            2 => ("新实验完成", "等级提升至{0}级", 8.5f),
            3 => ("获得新配方", "学会了{0}种食物制作", 10),
            4 => ("清除怪物熟练度升级", "当前等级", 8.5f),
            5 => ("极限挑战熟练度升级", "当前等级", 8.5f),
            LimitChallenge => ("极限挑战成功", "挑战用时", 12),
            Drill => ("钻井机升级", "当前等级", 8.5f),
            LumberMachine => ("伐木机升级", "当前等级", 8.5f),
            Rescue => ("极限营救成功", "营救用时", 8.5f),
            SpeedBattle => ("弓箭挑战最高层级", "层级", 11),
            Hunt => ("狩猎完成,本次得分", "分", 11),
            MeleeArena => ("近战竞技完成,本次得分", "分", 11),
            GunArena => ("枪械竞技完成,本次得分", "分", 11),
            _ => (null, "", 8.5f),
        };
}
