/*
 * Takes the player into the building and out again. Enter shows the ground floor, swaps the armed
 * door for the leaving one and fades the outside; Leave undoes this and clears the shared Registry
 * entries for the house and room.
 */
namespace EmberWilds;

public partial class GroupBuildReset
{
    /// <summary>When the player goes into a building, wrecks closer to him than this stay. In world units.</summary>
    private const float WrecksStayWithin = 5;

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
        // Waits for the fade to end, so that the outside doesn't jump behind the figures while it
        // can still be seen.
        After(seconds: 0.5f, PushOutsideBehind);
        leaveBoxOb.Enabled = true;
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

    public void Leave(SceneObject door)
    {
        leaveBoxOb.Enabled = false;
        ShowOutside(door.Name.Contains(Skinned));
        Registry.Hero.GatherCompany();
        FadeOutside(alpha: 1, seconds: 0.3f);
        RoomMonsters.RemoveDeadAndCalmOthers();
        RoomMonsters.ReleaseOuter();
        Registry.PlayersRoomLitter?.Destroy();
        // A null PlayersRoom also stops a PushOutsideBehind that is still waiting when the player
        // leaves within half a second.
        Registry.PlayersRoom = Registry.PlayersRoomLitter = null;
        hideRoom();
        ArmDoor(true);
        (Registry.House, Registry.IsInHouse) = (null, false);
    }
}
