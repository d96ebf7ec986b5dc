namespace EmberWilds;

// How the player goes in and out of a building
public partial class GroupBuildReset
{
    /// <summary>
    /// When the player goes into a building, wrecks outside are removed.
    /// Those within this distance from him stay, since he would see them vanish. In world units.
    /// </summary>
    private const float WrecksStayWithin = 5;

    /// <summary>Lets the player in by this door.</summary>
    public void Enter(SceneObject door)
    {
        (Registry.House, Registry.IsInHouse) = (this, true);
        ShowRoom(GroundFloor);
        Registry.Hero.GatherCompany();
        ArmDoor(false);
        enterRoomClose1?.Active = false;
        ChangeRoomLevel.PauseStairs(Clock);
        _outerWalls?.Active = false;
        _stripBehind?.Enabled = false;
        if (door.Name.Contains(Skinned))
            ShowWithTents(false);
        hideAroundBuild();
        FadeOutside(AlphaFromInside, seconds: 0.5f);
        After(seconds: 0.5f, PushOutsideBehind);
        leaveBoxOb.Enabled = true; // without delay, so that it also notices a player who turns round in the door
        RoomMonsters.ParkOuter();
        foreach (
            var wreck in Registry
                .CarsAndWrecks.Where(car =>
                    car.isDead && Util.DistanceToPlayer(car.Position) >= WrecksStayWithin
                )
                .ToList()
        )
            wreck.destroyMy();
    }

    /// <summary>Lets the player out by this door.</summary>
    public void Leave(SceneObject door)
    {
        leaveBoxOb.Enabled = false;
        ShowOutside(door.Name.Contains(Skinned));
        Registry.Hero.GatherCompany();
        FadeOutside(alpha: 1, seconds: 0.3f);
        RoomMonsters.RemoveDeadAndCalmOthers();
        RoomMonsters.ReleaseOuter();
        Registry.PlayersRoomLitter?.Destroy();
        Registry.PlayersRoom = Registry.PlayersRoomLitter = null;
        hideRoom();
        ArmDoor(true);
        (Registry.House, Registry.IsInHouse) = (null, false);
    }
}
