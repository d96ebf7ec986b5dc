/*
 * Counts the survivors in the shelter and those free for missions, and draws whether a new one
 * turns up. The free ones are the survivors less those on running missions; updateCurFreePeople
 * works this out anew, while a rescue or a loss moves both counts by one and saves. ShelterRecord
 * gives the room, so initBaseCity has to run before a survivor can be drawn or taken in.
 */
namespace EmberWilds;

public partial class SysObj
{
    private const int SurvivorOnMap = 40,
        SurvivorInSweep = 10,
        Certain = 100;

    private static readonly int[] LooksThatMeetSurvivors =
    [
        MotorcycleLook.Survivors,
        MotorcycleLook.ExperienceAndSurvivors,
    ];

    public void CountFreeSurvivors() => updateCurFreePeople();

    public void updateCurFreePeople()
    {
        var missions = Registry.Player.SurvivorMissions?.Missions ?? [];
        int away = missions.Where(m => m.State == SurviorQuestObj.Running).Sum(m => m.SurvivorsNeeded);
        // Missions can need more people than are left after losses: 5 survivors with 6 away gives
        // 0, not -1.
        FreeSurvivors = Math.Max(0, Survivors - away);
    }

    /// <summary>
    /// Without a record the room is 0, so the shelter counts as full.
    /// </summary>
    public bool IsShelterFull => Survivors >= (ShelterRecord?.survivor_count ?? 0);

    /// <param name="survivorFrom">A <see cref="SurvivorFrom"/>.</param>
    public bool isCanRefreshSurvior(int survivorFrom)
    {
        // Checked before the chance is worked out, because ChanceOnMap uses up the sure survivor.
        // A full shelter leaves it for a later draw.
        if (IsShelterFull)
            return false;
        int chancePercent = survivorFrom switch
        {
            SurvivorFrom.Chapter => ChanceOnMap(),
            SurvivorFrom.Sweep => ChanceOfSweep(),
            _ => SurvivorOnMap,
        };
        return Util.rndInt(0, 100) < chancePercent;
    }

    /// <summary>Draws whether a survivor turns up.</summary>
    public bool DrawSurvivor(int survivorFrom) => isCanRefreshSurvior(survivorFrom);

    /// <summary>Returns the chance to meet a survivor on this map.</summary>
    private static int ChanceOnMap()
    {
        if (Registry.MapOfSureSurvivor != Registry.Player.getCurMapId())
            return SurvivorOnMap;
        // The certainty holds for one draw. It is cleared in the save as well, or it would return
        // after a restart.
        Registry.MapOfSureSurvivor = 0;
        SaveUtil.saveChapterHasSurviorMapId(Registry.MapOfSureSurvivor);
        return Certain;
    }

    private int ChanceOfSweep()
    {
        foreach (int effect in LooksThatMeetSurvivors)
        {
            // The first look with a bonus decides, and bonuses are not added up. A bonus of 0.25
            // gives 25 + 10 = 35 percent.
            if (Skins.HasBonus(SkinGroup.Motorcycle, effect))
                return (int)MathF.Ceiling(Skins.BonusOf(SkinGroup.Motorcycle, effect) * 100) + SurvivorInSweep;
        }
        return SurvivorInSweep;
    }

    /// <summary>Takes a survivor into the shelter if it has room.</summary>
    public void addOneSurvivor(bool isTold = true)
    {
        // Quests and achievements come before the check for room, so a rescue counts even when the
        // shelter is full.
        Registry.Player.DailyQuests?.CountDeed(DailyQuestKind.RescueSurvivor);
        SeasonQuests?.CountDeed(PassQuestKind.RescueSurvivor);
        if (isTold)
            Announce.News("[53F94D]" + LangUtil.getStr("成功营救1名幸存者！") + "[-]");
        Registry.Player.Achievements?.check_Achieve_safe_survivor_count();
        if (IsShelterFull)
        {
            TellThatShelterIsFull();
            return;
        }
        Survivors++;
        FreeSurvivors++;
        SaveUtil.SaveShelterLevelAndSurvivors();
    }

    private static void TellThatShelterIsFull()
    {
        if (Registry.Player.OwnsShelter)
            Announce.To(static () =>
                Registry.Hud?.showErrTxt(LangUtil.getStr("避难所已住满，新来的人住不下"), seconds: 4)
            );
    }

    public void delOneSurvivor()
    {
        Announce.To(() => Registry.Hud?.showAlertTxt("战斗中阵亡1名幸存者", seconds: 3));
        // Both counts stop at 0: with 3 survivors of whom none is free, a loss leaves 2 and 0.
        Survivors = Math.Max(0, Survivors - 1);
        FreeSurvivors = Math.Max(0, FreeSurvivors - 1);
        SaveUtil.SaveShelterLevelAndSurvivors();
    }
}
