namespace EmberWilds;

/// <summary>The door of a building, from outside.</summary>
public class EnterRoom : PlayerZone
{
    protected override void PlayerEnters() => Object.FindInParents<GroupBuildReset>()!.Enter(Object);
}

/// <summary>The door of a building, from inside.</summary>
public class LeaveRoom : PlayerZone
{
    protected override void PlayerEnters() => Object.FindInParents<GroupBuildReset>()!.Leave(Object);
}

/// <summary>Stairs from one level of a building to another.</summary>
public class ChangeRoomLevel : PlayerZone
{
    private const float RestSeconds = 1;

    /// <summary>Where the door is: a storey of its house, from 1.</summary>
    public int curLevel;

    /// <summary>The storey to which it leads.</summary>
    public int goToLevel;

    /// <summary>Whoever has just come to a level stands on the stairs that would take him back.</summary>
    public static void PauseStairs(Clock clock) => Registry.StairsRestUntil = clock.Now + RestSeconds;

    protected override void PlayerEnters()
    {
        if (Registry.House is not { } building || Clock.Now < Registry.StairsRestUntil)
            return;
        PauseStairs(Clock);
        if (RoomMonsters.Hindrance() is { } hindrance)
            Registry.Hud.showAlertTxt(LangUtil.getStr(hindrance));
        else
            building.Climb(curLevel, goToLevel);
    }
}
