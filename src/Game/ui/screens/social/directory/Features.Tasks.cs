/*
 * Gives the title, reward text and opening level of the features handled here. Features.Of asks
 * this switch first, and a null passes the number on to Growth, Shop, Daily and Game, so a code
 * listed here hides an entry for it in those. The rows of the directory show the texts and compare
 * the opening level with the player's level to lock themselves.
 */
namespace EmberWilds;

public static partial class Features
{
    /// <summary>
    /// Makes a new Feature at each call, so the countdown and the contest's name are as fresh as
    /// the call. ShelterRaid passes no opening level and keeps Feature's default. HuntTomorrow sets
    /// a Status, which its row can show because the row comes without a task, whose own status
    /// would win.
    /// </summary>
    private static Feature? Task(int code) =>
        code switch
        {
            FeatureKind.Archery => new("玩法: 弓箭挑战", "可获得宠物进阶材料", Consts.ArcheryOpensAt),
            FeatureKind.SpecialQuests => new(
                "玩法: 特殊任务",
                "可获得宠物升级材料",
                Consts.SpecialQuestsOpenAt
            ),
            FeatureKind.SecretRealm => new(
                "玩法: 讨伐怪物",
                "可获得装置升级材料及总部地图",
                Consts.RealmsOpenAt
            ),
            FeatureKind.Abyss => new("玩法: 无尽深渊", "可获得大量配件", Consts.AbyssOpensAt),
            FeatureKind.Visits => new(
                "玩法: 拜访他人避难所",
                "可获得大量建筑材料及粘合剂",
                Consts.VisitsOpenAt
            ),
            FeatureKind.LimitChallenge => new(
                "玩法: 极限挑战",
                "可获得装备进阶材料",
                Consts.LimitChallengeOpensAt
            ),
            FeatureKind.Graveyard => new("玩法: 惊吓墓园", "可获得金币及大量物资", Consts.GraveyardOpensAt),
            FeatureKind.WorldBoss => new("玩法: 世界首领", "可获得紫色配件箱", Consts.WorldBossOpensAt),
            FeatureKind.Mine => new("玩法: 挑战矿洞", "可获得大量晶石", Consts.MineOpensAt),
            FeatureKind.Forest => new("玩法: 伐木场", "可获得大量木材及红色装备", Consts.LumberCampOpensAt),
            FeatureKind.Rescue => new("玩法: 极限营救", "可获得套件", Consts.RescueOpensAt),
            FeatureKind.CoreBattle => new("玩法: 挑战变异生物", "可获得大量核心", Consts.CoresOpenAt),
            FeatureKind.MechBattle => new("玩法: 征战太空", "可获得机甲", Consts.MechOpensAt),
            FeatureKind.MapSupplies => new("玩法: 漂流物资", "每日领取奖励", Consts.SuppliesOpenAt),
            FeatureKind.ShelterRaid => new("玩法: 怪物入侵", "每隔6小时怪物入侵一次"),
            FeatureKind.HuntTomorrow => new(
                $"明日预告: 【{Registry.Account.HuntingContest.getNextTypeStr()}竞技】",
                "争夺小组、联盟排名，赢取奖励",
                OpensAt: V_Activity_Hunting_UI.OpenLevel
            )
            {
                Status = $"[3FFF26]{FeatureStatus.UntilTomorrow()}后开启！[-]",
            },
            _ => null,
        };
}
