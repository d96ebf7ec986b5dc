/*
 * Does the bookkeeping of an entry: LoadRecord removes the area left behind where no way leads
 * back, loads the chapter's record, and chooses the kind of area record through KindOf. It then
 * stores this area and its scenery in Registry, which is how the next floor of the Abyss finds
 * what to tear down.
 */
namespace EmberWilds;

public partial class EnterAreaSetNormal
{
    /// <summary>The first map on which the player can go back to an area that he has left.</summary>
    private const int FirstMapWithWayBack = 300;

    /// <summary>
    /// Runs after enableCurArea has worked out comesOnFoot, which depends on the previous area
    /// still existing.
    /// </summary>
    private void LoadRecord()
    {
        int map = Registry.Player.getCurMapId();
        // Cleared first, so that maps from 300 on don't keep the record of an earlier chapter.
        Registry.ChapterRecord = null;
        if (map < FirstMapWithWayBack)
        {
            _areaBefore?.TearDown();
            // Difficulty 2 on map 5 gives the key chapter_2_5.
            Registry.ChapterRecord = GdeRootUtil.getRootData<GDEChapterRootData>(
                $"chapter_{Registry.Player.getCurDifficult()}_{map}"
            );
        }
        else if (map == MapId.Abyss)
        {
            After(seconds: 3, () => Registry.Hud.showMapNameTxt(V_Gameing_UI_Root.NameOfAbyssFloor));
            // Entering the same area again, as after a death, must not destroy it.
            if (Registry.AreaEnteredLast is { Exists: true } && Registry.AreaEnteredLast != Object)
                Registry.AreaEnteredLast.Get<EnterAreaSetNormal>().TearDown();
        }
        Registry.Player.ChooseAreaRecord(KindOf(map));
        (Registry.AreaEnteredLast, Registry.lastAreaOb, Registry.lastAreaLizi) = (
            Object,
            curAreaOb,
            curAreaLizi
        );
    }

    /// <summary>
    /// The first matching arm wins, so the map's number goes before the Registry flags wherever
    /// both apply. In the hunting contest the kind moves with the map: one above MapId.HuntArena
    /// gives one above AreaKind.HuntArena.
    /// </summary>
    private static int KindOf(int map) =>
        map switch
        {
            < FirstMapWithWayBack => AreaKind.Chapter,
            MapId.Abyss => AreaKind.Abyss,
            MapId.Shelter => AreaKind.Shelter,
            MapId.Camp => AreaKind.Camp,
            _ when MapId.IsSpecialQuest(map) => AreaKind.SpecialQuest,
            MapId.Rescue => AreaKind.Rescue,
            _ when Registry.IsBreakingUpMeeting => AreaKind.BrokenUpMeeting,
            _ when Registry.IsInHeadquarters => AreaKind.Headquarters,
            _ when Registry.IsInLimitChallenge || Registry.IsInArchery => AreaKind.LimitChallenge,
            _ when Registry.IsInMine => AreaKind.Mine,
            _ when Registry.IsInForest => AreaKind.Forest,
            _ when Registry.IsInGraveyard => AreaKind.Graveyard,
            _ when Registry.IsInHuntingContest => AreaKind.HuntArena + map - MapId.HuntArena,
            _ => AreaKind.Other,
        };

    private void TearDown()
    {
        // The area may already be gone, since callers hold on to it after its removal.
        if (!Exists)
            return;
        Object.Destroy();
        curAreaOb?.Destroy();
        curAreaLizi?.Destroy();
    }
}
