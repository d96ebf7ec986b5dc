namespace EmberWilds;

/// <summary>The door of a building, seen from outside.</summary>
public class EnterRoom : PlayerZone
{
    protected override void PlayerEnters() => Object.FindInParents<GroupBuildReset>()!.Enter(Object);
}

/// <summary>The door of a building, seen from inside.</summary>
public class LeaveRoom : PlayerZone
{
    protected override void PlayerEnters() => Object.FindInParents<GroupBuildReset>()!.Leave(Object);
}

public class ChangeRoomLevel : PlayerZone
{
    private const float RestSeconds = 1;

    /// <summary>The level of the building on which the stairs begin, from 1.</summary>
    public int curLevel;
    public int goToLevel;

    /// <summary>Lets all stairs rest for a moment, since the player arrives on the stairs that lead back.</summary>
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
