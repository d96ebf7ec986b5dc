namespace EmberWilds;

/// <summary>The rules for the motorcycle's charges. Each charge lets it fetch the loot of a chapter once.</summary>
public static class MotorCharges
{
    /// <summary>While the player has this many charges or more, none come back.</summary>
    public const int Full = 30;

    /// <summary>How long it takes until one more charge has come back.</summary>
    public const int SecondsForCharge = Consts.const_rush_chapter_can_use_time_long;

    private const int MostAtOnce = 20,
        BulletsInMail = 30;

    /// <summary>Returns how many charges have come back, and how many seconds are left until the next one.</summary>
    /// <param name="secondsOverdue">The seconds since the first of these charges came back.</param>
    public static (int Charges, int SecondsToNext) Refill(long secondsOverdue) =>
        (
            (int)Math.Min(secondsOverdue / SecondsForCharge + 1, MostAtOnce),
            SecondsForCharge - (int)(secondsOverdue % SecondsForCharge)
        );

    /// <summary>Returns how many charges the player has, with those that have come back since he last looked.</summary>
    public static int Left(SysObj account)
    {
        double overdue = (Registry.ServerNow - account.NextChapterSweep).TotalSeconds;
        bool isRefilled = overdue >= 0 && account.ChapterSweepsLeft < Full;
        return account.ChapterSweepsLeft + (isRefilled ? Refill((long)overdue).Charges : 0);
    }

    /// <summary>
    /// Returns how many extra charges the player gets. The chances from the motorcycle's level and skin add up.
    /// </summary>
    /// <param name="roll">A drawn number from 0 to 1.</param>
    public static int Extra(float chance, float skinChance, float roll)
    {
        float both = chance + skinChance;
        return both > 1 ? (roll <= both - 1 ? 2 : 1)
            : roll <= both ? 1
            : 0;
    }

    /// <summary>
    /// Returns the mail that tells of extra charges and brings bullets. The player has the charges already.
    /// </summary>
    public static MailInfoData MailOf(int extra)
    {
        var (title, text, gift) =
            extra == 1
                ? (
                    "摩托车快速探索额外增加1次！",
                    "摩托车额外恢复[72EEFF]1次[-]快速探索次数（由摩托车等级特性或外观触发），请您知晓！",
                    ItemKey.HandgunBullets
                )
                : (
                    "摩托车快速探索额外增加2次！",
                    "摩托车额外恢复[72EEFF]2次[-]快速探索次数（由摩托车等级特性或外观触发），请您知晓！",
                    ItemKey.RifleBullets
                );
        return new(Util.genMailLocalKey(), LangUtil.getStr(title), LangUtil.getStr(text))
        {
            rewardList = [new CollectObj(gift, BulletsInMail)],
        };
    }

    public static string Line(int charges, double secondsToNext)
    {
        string lead = charges >= Full ? "剩余次数已达上限" : ClacUtil.DurationText(Math.Abs(secondsToNext));
        string left = charges >= 1 ? $"[08FF1E]当前剩余{charges}次[-]" : "当前剩余0次";
        return $"{lead}（每8小时恢复1次） {left}";
    }

    public static string NoAdvertLeft(int level) =>
        level switch
        {
            < SysObj.LevelOfSecondAdvert => $"观看{Consts.AdvertWord}机会已用完，达到20级时可增加1次",
            < SysObj.LevelOfThirdAdvert => $"观看{Consts.AdvertWord}机会已用完，达到30级时可再增加1次",
            _ => $"今日观看{Consts.AdvertWord}机会已用完",
        };
}
