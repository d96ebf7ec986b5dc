namespace EmberWilds;

/// <summary>The words that the directory has for each <see cref="FeatureKind"/>.</summary>
public static class Features
{
    /// <summary>Tasks of the day have the numbers up to here.</summary>
    public const int LastTask = 99;

    public const int FreeCoinExchangesADay = 2;

    /// <summary>As it stands now; null for a number that the directory has no words for.</summary>
    public static Feature? Of(int code) =>
        Task(code) ?? Growth(code) ?? Shop(code) ?? Daily(code) ?? Game(code);

    /// <summary>The rarity of its frame.</summary>
    public static int FrameOf(int code) =>
        code switch
        {
            FeatureKind.ChapterSweep => Rarity.Blue,
            FeatureKind.Graveyard or FeatureKind.Television or FeatureKind.HuntTomorrow => Rarity.Purple,
            FeatureKind.SecretRealm => Rarity.Gold,
            FeatureKind.Tent or FeatureKind.Dispatch => Rarity.Orange,
            FeatureKind.Forest => Rarity.Red,
            _ => Rarity.White,
        };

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

    private static Feature? Growth(int code) =>
        code switch
        {
            FeatureKind.ShelterLevel => new("升级避难所", "提升自己的避难所等级")
            {
                Status = FeatureStatus.Works(Registry.ShelterWindows.IsShelterBeingRaised),
            },
            FeatureKind.Research => new("升级科技", "提升自己的科技等级")
            {
                Status = Registry.ShelterWindows.IsResearchRunning
                    ? "[3FFF26]正在研发中[-]"
                    : "[40DFFF]未研发，空闲中[-]",
            },
            FeatureKind.PetDraw => new("宠物抽奖", "获取各具特色的小宠物")
            {
                Status = FeatureStatus.FreeDraw(SaveUtil.NextFreePetDraw(), ItemKey.PetTicket),
            },
            FeatureKind.PetMerge => new("宠物合成", "合成更高品质的宠物"),
            FeatureKind.StoneDraw => new("配件抽奖", "获取各具特色的配件")
            {
                Status = FeatureStatus.FreeDraw(SaveUtil.NextFreeStoneDraw(), ItemKey.StoneTicket),
            },
            FeatureKind.StoneMerge => new("配件合成", "合成更高品质的配件"),
            FeatureKind.GemMerge => new("晶石合成", "合成更高品质的晶石", Consts.GemsOpenAt),
            FeatureKind.Drill => new("升级钻井机", "提升自己的钻井机等级", Consts.GemsOpenAt)
            {
                Status = FeatureStatus.Works(Registry.ShelterWindows.IsDrillBeingRaised),
            },
            FeatureKind.LumberMachine => new("升级伐木机", "提升自己的伐木机等级", Consts.LumberCampOpensAt)
            {
                Status = FeatureStatus.Works(Registry.ShelterWindows.IsLumberMachineBeingRaised),
            },
            FeatureKind.CoreDraw => new("核心抽奖", "获取各具特色的核心", Consts.CoresOpenAt)
            {
                Status = FeatureStatus.FreeDraw(SaveUtil.NextFreeCoreDraw(), ItemKey.CoreTicket),
            },
            FeatureKind.CoreMerge => new("核心合成", "合成更高品质的核心", Consts.CoresOpenAt),
            _ => null,
        };

    private static Feature? Shop(int code) =>
        code switch
        {
            FeatureKind.BodoShop => new("Bodo商店", "可购买大量稀有物品")
            {
                Status = FeatureStatus.Left(
                    "今日剩余刷新次数: ",
                    count: new SavedRecord("shop", SaveUtil.loadBodoShopRefreshCount()).Int(0)
                ),
            },
            FeatureKind.ChapterSweep => new("摩托车快速探索", "快速探索章节获取大量物资")
            {
                Status = FeatureStatus.Left("当前可快速探索次数: ", MotorCharges.Left(Registry.Account)),
                HasSomethingToDo = MotorCharges.Left(Registry.Account) >= 1,
            },
            FeatureKind.CoinExchange => new("兑换硬币", "可以免费领取或兑换硬币")
            {
                Status = FeatureStatus.Left(
                    "当前可免费领取: ",
                    FreeCoinExchangesADay - Registry.Account.CoinExchangesToday
                ),
                HasSomethingToDo = Registry.Account.CoinExchangesToday < FreeCoinExchangesADay,
            },
            FeatureKind.Tent => new("帐篷休息", "可恢复大量体力")
            {
                Status = FeatureStatus.Left("今日剩余: ", Registry.Account.SleepsLeft),
            },
            FeatureKind.PiggyBank => new("存钱罐", "每隔一段时间可从中领取硬币"),
            FeatureKind.HarvestAll => new("营地一键收获", "在营地可一键收获果实", Consts.HarvestAllOpensAt),
            FeatureKind.DailyGift => new("求生专家每日奖", "在营地求生专家处每日领取奖励"),
            FeatureKind.Television => new("电视机每日奖", "在营地观看电视机每日领取奖励")
            {
                Status = FeatureStatus.Left("今日剩余: ", Registry.Account.TelevisionAdvertsLeft),
                HasSomethingToDo = Registry.Account.TelevisionAdvertsLeft > 0,
            },
            FeatureKind.Merchant => new("游荡商人", "可购买大量稀有物品"),
            FeatureKind.Shop => new("商店", "可购买大量稀有物品"),
            _ => null,
        };

    private static Feature? Daily(int code)
    {
        switch (code)
        {
            case FeatureKind.DailyQuests:
                return new("每日任务", "完成每日任务获取奖励");
            case FeatureKind.Dispatch:
                bool hasQuests = Reminders.HasMissionOnOffer;
                return new("幸存者派遣", "定期派遣幸存者完成任务获取奖励")
                {
                    Status = hasQuests ? "[40DFFF]当前有可派遣的任务！[-]" : "",
                    HasSomethingToDo = hasQuests,
                };
            case FeatureKind.Rankings:
                return new("排行榜", "可在排行榜为他人点赞、拜访他人");
            case FeatureKind.Mail:
                return new("邮箱", "邮箱中有机会收到福利")
                {
                    Status = Reminders.HasMail ? "[3FFF26]有新邮件！[-]" : "",
                    HasSomethingToDo = Reminders.HasMail,
                };
            case FeatureKind.FollowerCamp:
                return new("切换追随者", "可在营地复活、切换追随者");
            case FeatureKind.StoreRoom:
                return new("仓库", "不常用的装备武器可放入仓库保存");
            case FeatureKind.Craftsman:
                return new("工匠", "工匠可制作各类武器");
            case FeatureKind.Chapters:
                string difficulty = RankedValue.DifficultyName(Registry.Player.Reached.Difficulty);
                return new("玩法: 主线章节", "探索更多不同难度章节，推进剧情")
                {
                    Status = $"[40DFFF]当前进度:{difficulty}-{Registry.Player.Reached.Chapter}[-]",
                };
            default:
                return null;
        }
    }

    private static Feature? Game(int code)
    {
        var today = Registry.Account.FeatureTasks;
        return code switch
        {
            FeatureKind.Adventure => new("游戏厅: duzu", "超好玩的小游戏！")
            {
                HasSomethingToDo = today.AdventureOpenedToday == 0,
            },
            FeatureKind.Numbers => Waits(
                new("游戏厅: 2048", "放松休闲佳作", Consts.NumberGameOpensAt),
                today.NumbersOpenedToday
            ),
            FeatureKind.Jewels => Waits(
                new("游戏厅: 三消", "经典三消玩法，成为游戏大师", Consts.JewelGameOpensAt),
                today.JewelsOpenedToday
            ),
            FeatureKind.SpaceShooter => Waits(
                new("游戏厅: 飞机大战", "超紧张刺激的飞机大战！", Consts.SpaceGameOpensAt),
                today.SpaceOpenedToday
            ),
            _ => null,
        };

        static Feature Waits(Feature game, int played) =>
            game with
            {
                HasSomethingToDo = played == 0 && Registry.Player.curLevel >= game.OpensAt,
            };
    }
}
