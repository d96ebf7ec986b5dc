/*
 * Finds the rooms by level and moves the player between them. Climb hides the room he leaves,
 * shows the next one through ShowRoom and then places him at its "go_to_pos". Levels count from 1,
 * so level 1 is element 0.
 */
namespace EmberWilds;

public partial class GroupBuildReset
{
    /// <summary>The rooms from level 1 on, each with a child "go_to_pos".</summary>
    public SceneObject[] room_levels = [];
    public SceneObject[] room_level_obs = [];

    /// <summary>The room on a level, from 1; null when there is none.</summary>
    public SceneObject? getRoom(int roomLevel) => room_levels.ElementAtOrDefault(roomLevel - 1);

    public SceneObject? getRoomPoint(int roomLevel) => getRoom(roomLevel)?.Child("go_to_pos");

    public SceneObject? getRoomOb(int roomLevel) => room_level_obs.ElementAtOrDefault(roomLevel - 1);

    public void hideRoom() => Array.ForEach(room_levels, room => room.Active = false);

    public void Climb(int from, int to)
    {
        if (from == GroundFloor)
        {
            // Entering by a skinned door has switched the outside off, and a fade alone wouldn't
            // bring it back.
            build.Active = true;
            FadeOutside(outBuildOpcity, seconds: 0.3f);
        }
        // From level 2 to 1 the outside returns to its opacity on entering: 0 if isHideBuild is
        // set, else outBuildOpcity.
        if (to == GroundFloor)
            FadeOutside(AlphaFromInside, seconds: 0.3f);
        RoomMonsters.RemoveDeadAndCalmOthers();
        getRoom(from)!.Active = false;
        ShowRoom(to);
        CameraRig.JumpToPlayer();
        Registry.Hero.TravelCover.ClearFromBlack();
        Registry.Hero.setPlayerPos(getRoomPoint(to)!.Position, WhoComesAlong.All);
        buildEnterShine?.Active = to == GroundFloor;
    }

    private void ShowRoom(int level)
    {
        // Litter belongs to the room just left, so it goes before PlayersRoom changes.
        Registry.PlayersRoomLitter?.Destroy();
        Registry.PlayersRoom = getRoom(level)!;
        Registry.PlayersRoomLitter = Util.getTmpChild(Registry.PlayersRoom);
        Registry.PlayersRoom.Active = true;
    }
}
