namespace EmberWilds;

/// <summary>Takes the player to another place on the same map.</summary>
public class M_goto_map_point : WayOn
{
    private const int AbyssHop = 2;

    /// <summary>The number of areas from which the floors of the abyss are drawn, and the number of floors that open each day.</summary>
    public const int AbyssAreas = 5,
        AbyssFloorsADay = 3;

    public SceneObject? goToPos;

    /// <summary>Where the way leads: 1 = to <see cref="goToPos"/>, 2 = to an area of the abyss that is drawn by chance.</summary>
    public int goToType = 1;
    public bool isBlackChange = true;
    public bool isFastGo;
    public string sayMsg = "";

    public void go_to_now()
    {
        if ((goToType == AbyssHop ? NextFloor() : goToPos)?.Position is not { } goal)
            return;
        if (sayMsg.Length > 0)
            Registry.Hud.ShowSpeech(LangUtil.getStr(sayMsg), seconds: 5);
        Registry.Player.setCurAreaSavePointId(SavePoint.StartOfArea, isSaveNow: false);
        Registry.Hud.stopAttackOp();
        V_Collect.TakeAllDrops();
        Registry.ItemsToFetch!.Clear();
        LeaveFights();
        Audio_Util.stopAllMoveSound();
        if (isBlackChange)
            GoThroughBlack(goal);
        else
            GoAtOnce(goal);
    }

    protected override void TryToPass()
    {
        if (!Registry.IsPlayerDead && !Registry.IsMapChanging && Util.ClearArea(V_Go_Next_Map.TooManyMonsters))
            go_to_now();
    }

    private static void LeaveFights()
    {
        foreach (
            var fight in Registry.CurrentMap.Object.AllBelow<SpawnArea>().Where(fight => fight.IsBeingFought)
        )
            fight.reset();
    }

    /// <summary>Counts a floor of the abyss as passed, and returns the next one.</summary>
    private static SceneObject? NextFloor()
    {
        if (Registry.AbyssDifficulty != Difficulty.Normal)
            Registry.Player.PassNightmareFloors(moreFloors: 1);
        else
        {
            Registry.Player.PassAbyssFloors(moreFloors: 1);
            int deepest = Registry.PlayerDay * AbyssFloorsADay;
            if (deepest < Registry.Player.NextAbyssFloor)
            {
                Registry.Hud.openChoose(ChooseKind.AbyssLimit, deepest, deepest + AbyssFloorsADay);
                return null;
            }
        }
        if (Registry.AbyssAreasLeft.Count == 0)
        {
            Registry.AbyssAreasLeft.AddRange(
                Enumerable.Range(0, AbyssAreas).Except([(int)Registry.Player.getCurAreaId()])
            );
            Registry.Hud.goToMap(MapId.Abyss, (Player_in_area_id)DrawArea());
            return null;
        }
        Registry.Account.SeasonQuests?.CountDeed(PassQuestKind.EnterAbyss);
        Registry.Player.ThemeDays.CountDeed(EventQuestKind.EnterAbyss);
        Registry.Player.OwnRank.CheckForPromotion();
        return Registry.CurrentMap.Areas[DrawArea()].Child("relivePoint");
    }

    private static int DrawArea()
    {
        var left = Registry.AbyssAreasLeft;
        int area = left[Util.rndInt(0, left.Count)];
        left.Remove(area);
        return area;
    }

    /// <summary>
    /// Takes the player to a place while the screen is black. This object disappears with the area that he leaves, so
    /// whatever comes later must not use it.
    /// </summary>
    private void GoThroughBlack(Vector2 goal)
    {
        const float DarkAfter = 1,
            LightAfter = 3;
        Registry.IsMapChanging = true;
        Registry.NoPauseUntil = Clock.Now + LightAfter;
        Registry.InControl = Guide.Scene;
        Registry.Hero.TravelCover.Darken();
        Registry.Hero.Movement.playIdleAnim();
        Timeline.Plan(
            DarkAfter,
            () =>
            {
                if (isFastGo)
                    CameraRig.Follow(lagSeconds: 0);
                Registry.Hero.setPlayerPos(goal, WhoComesAlong.All);
            }
        );
        Timeline.Plan(
            LightAfter,
            () =>
            {
                Registry.IsMapChanging = false;
                Registry.InControl = Guide.Player;
                Registry.Hud.showWayArrow();
                CameraRig.Follow(CameraRig.CalmLagSeconds);
                Registry.Hero.TravelCover.Lighten();
            }
        );
    }

    private void GoAtOnce(Vector2 goal)
    {
        const float seesFarAtFirst = 3;
        if (isFastGo)
            CameraRig.JumpToPlayer();
        Registry.Hero.Darkness.LocalScale = Registry.Hero.UsualDarknessSize * seesFarAtFirst;
        Registry.Hero.setPlayerPos(goal, WhoComesAlong.All);
        World
            .Tweens.Scale(Registry.Hero.Darkness, Registry.Hero.UsualDarknessSize, seconds: 0.5f)
            .Ease(Ease.Linear);
    }
}
