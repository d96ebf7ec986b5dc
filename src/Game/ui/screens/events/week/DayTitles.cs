namespace EmberWilds;

/// <summary>
/// The names of each day's lists in the event for new servers. The list of gifts, which only the first week has,
/// comes first, then the shop, and then the quests.
/// </summary>
public static class DayTitles
{
    /// <summary>The names for each day, from 1 to 7.</summary>
    public static readonly Dictionary<int, string[]> FirstWeek = new()
    {
        [1] = ["宠物券", "限量贩卖", "主线通关", "特殊任务", "宠物升级", "抽奖回馈"],
        [2] = ["配件券礼遇", "售卖稀有品", "无尽深渊", "讨伐怪物", "配件合成", "抽奖回馈"],
        [3] = ["外观券", "珍品贩卖", "拜访任务", "怪物总部", "装置升级", "外观回馈"],
        [4] = ["进阶礼", "售卖机", "极限挑战", "墓地精灵", "装备进阶", "宠物进阶"],
        [5] = ["晶石大促", "限时贩卖", "矿洞挑战", "世界首领", "晶石合成", "晶石回馈"],
        [6] = ["套件礼包", "折扣店", "弓箭挑战", "联盟副本", "钻井机", "开箱回馈"],
        [7] = ["核心券", "促销发售", "核心回馈", "伐木机", "抽奖回馈", "科技回馈"],
    };

    /// <inheritdoc cref="FirstWeek"/>
    public static readonly Dictionary<int, string[]> SecondWeek = new()
    {
        [1] = ["售卖稀有品", "主线通关", "特殊任务", "宠物升级"],
        [2] = ["珍品贩卖", "无尽深渊", "讨伐怪物", "配件合成"],
        [3] = ["售卖机", "拜访任务", "怪物总部", "装置升级"],
        [4] = ["限时贩卖", "极限挑战", "宠物进阶", "装备进阶"],
        [5] = ["折扣店", "矿洞挑战", "世界首领", "晶石合成"],
        [6] = ["促销发售", "弓箭挑战", "联盟副本", "游戏之王"],
        [7] = ["限量贩卖", "核心回馈", "联盟首领", "摩托升级"],
    };
}
