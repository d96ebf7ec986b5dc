/*
 * Describes the features of daily life in the shelter, such as quests, mail and the store room.
 * Daily turns a code into a new Feature, with a status read at the moment of the call where there
 * is one. Like Game, Growth and Shop, it returns null for a code that isn't its own.
 */
namespace EmberWilds;

public static partial class Features
{
    private static Feature? Daily(int code)
    {
        switch (code)
        {
            case FeatureKind.DailyQuests:
                return new("每日任务", "完成每日任务获取奖励");
            case FeatureKind.Dispatch:
                // Asked once, so that the status line and HasSomethingToDo can't disagree.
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
                // The status joins the difficulty's name and the chapter, so chapter 5 ends in
                // "-5".
                string difficulty = RankedValue.DifficultyName(Registry.Player.Reached.Difficulty);
                return new("玩法: 主线章节", "探索更多不同难度章节，推进剧情")
                {
                    Status = $"[40DFFF]当前进度:{difficulty}-{Registry.Player.Reached.Chapter}[-]",
                };
            default:
                return null;
        }
    }
}
