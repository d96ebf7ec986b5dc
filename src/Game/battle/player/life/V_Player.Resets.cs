/*
 * Clears what ties the hero to a map: place buttons, house and room, targets, monsters, running
 * tweens and the depth order. loadNewMapReset does this for a change of map, while after a death
 * WakeUp calls deadOrChangeMapReset2 and then deadOrChangeMapReset3. That order matters, because
 * the second reset still uses the list of strips that the third one empties. The third also
 * empties Registry.DepthSorted and then enters the hero and his allies again.
 */
namespace EmberWilds;

public partial class V_Player
{
    private const float SecondsWithoutPause = 3;
    private const int OrderOfPets = 50,
        OrderOfFollowers = 150;

    /// <summary>The strips of ground behind tall buildings.</summary>
    public List<V_BuildBackSort> registGameOverEvent_vBuildBackSort = [];

    public void registGameOverForVBuildBack(V_BuildBackSort vBack) =>
        registGameOverEvent_vBuildBackSort.Add(vBack);

    public void ResetForNextMap() => loadNewMapReset();

    public void loadNewMapReset()
    {
        Registry.NoPauseUntil = Clock.Now + SecondsWithoutPause;
        ForgetRoom();
        TakePlaceButtonsAway();
        SendMonstersAwayAndResetHero();
        Movement.stopMove();
        Registry.Hud?.HideStick();
    }

    public void deadOrChangeMapReset1()
    {
        if (Registry.Hud is not { } hud)
            return;
        hud.hideBtnSearch();
        hud.hideBtnDriveCar();
        hud.hideBtnTalk();
        hud.hideBtnBoom();
        hud.hideBtnMusic();
        hud.hideBtnGrowBug();
        hud.hideBtnGrowWater();
    }

    public void TakePlaceButtonsAway() => deadOrChangeMapReset1();

    /// <summary>Puts the map in order again after a death.</summary>
    public void deadOrChangeMapReset2()
    {
        var hud = Registry.Hud;
        hud?.hideBossHpBar();
        // Strips may have been destroyed since they were registered, so those are passed over.
        foreach (var strip in registGameOverEvent_vBuildBackSort)
            if (strip.Exists)
                strip.reset();
        Movement.playIdleAnim();
        // Has to come before ForgetRoom, which sets Registry.House to null.
        if (Registry.House is { Exists: true } building)
            building.reset();
        ForgetRoom();
        Registry.InControl = Guide.Player;
        hud?.RefreshControls();
    }

    public void deadOrChangeMapReset3()
    {
        Registry.WayArrowPointsAt = null;
        Registry.Hud?.hideWayArrow();
        Registry.PropsInReach?.Clear();
        Registry.MonstersInReach?.Clear();
        Registry.SearchSpotsInReach = 0;
        Audio_Util.stopAllMoveSound();
        // Has to come before JoinDepthOrder, since it clears the whole list and would throw the
        // hero and his allies out again.
        EmptyDepthOrder();
        registGameOverEvent_vBuildBackSort.Clear();

        Object.SetParent(Registry.HeroParent);
        World.Tweens.Kill(Object); // a fall would go on after the player's death
        World.Tweens.Kill(Darkness);
        // The parent is set first, because the position and scale that follow are measured from
        // it.
        Darkness.SetParent(Object);
        (Darkness.LocalPosition, Darkness.LocalScale) = (default, UsualDarknessSize);
        World.Camera.Follows = true;

        JoinDepthOrder();
        resetAnyVer();
        BreakOffAttack();
        Movement.RefreshPose();
    }

    public void SendMonstersAwayAndResetHero() => deadOrChangeMapReset3();

    /// <summary>Forgets the house and the room in which the player was.</summary>
    private static void ForgetRoom()
    {
        Registry.House = null;
        Registry.IsInHouse = false;
        // The litter is destroyed before the next line drops the reference to it.
        Registry.PlayersRoomLitter?.Destroy();
        Registry.PlayersRoom = Registry.PlayersRoomLitter = null;
    }

    private void EmptyDepthOrder()
    {
        // A copy, because a monster that is removed takes itself out of the list
        var all = Registry.DepthSorted.FindAll(live => live.Exists);
        foreach (var live in all)
        {
            // The marks on each entry are reset along with the list, which is cleared after the
            // loop.
            live.isInSort = false;
            live.inBuildBackArr.Clear();
            // Whatever isn't a monster stays on the map and only loses its marks.
            if (live.Object.Tag != "monster_tag" || live.vMonster is not { } monster)
                continue;
            // A dead monster is merely moved to the unseen layer; a living one is removed.
            if (monster.isDead)
                monster.Figure.Layer = GameWorld.UnseenLayer;
            else
                monster.RemoveFromMap();
        }
        Registry.DepthSorted.Clear();
        mySortLiveUtil.inBuildBackArr.Clear();
        // Critters and other bystanders go back into the emptied list
        foreach (
            var bystander in all.Where(live => live is { Exists: true, StandsStill: false, vMonster: null })
        )
            bystander.addMyToAllList();
    }

    private void JoinDepthOrder()
    {
        mySortLiveUtil.addMyToAllList();
        Util.updatePlayerHandOrder();
        JoinDepthOrder(Registry.PetObject, OrderOfPets);
        JoinDepthOrder(Registry.SecondPetObject, OrderOfPets);
        JoinDepthOrder(Registry.ThirdPetObject, OrderOfPets);
        JoinDepthOrder(Registry.FourthPetObject, OrderOfPets);
        JoinDepthOrder(Registry.FollowerObject, OrderOfFollowers);
        JoinDepthOrder(Registry.SecondFollowerObject, OrderOfFollowers);
        JoinDepthOrder(Registry.OtherPlayerObject, OrderOfFollowers);
        JoinDepthOrder(Registry.EscortedSurvivor?.Object, OrderOfFollowers);
    }

    private void JoinDepthOrder(SceneObject? ally, int before)
    {
        // Places for pets and followers may be empty or hold a destroyed object; these are
        // skipped.
        if (ally is not { Exists: true } || ally.Find<SortLiveUtil>() is not { } sort)
            return;
        sort.addMyToAllList();
        // The order is counted from the hero's: if his is 1000, a pet gets 1050 and a follower
        // 1150.
        if (sort.Picture != null)
            sort.Picture.Order = Figure.Order + before;
    }
}
