namespace EmberWilds;

/// <summary>A barrier that gives way once most monsters are beaten.</summary>
public class M_go_next_ob : PlayerZone
{
    protected override void PlayerEnters()
    {
        if (!MyGameGolbal.isGameOver && Util.checkClearMonster(true, false, 5))
            Object.Active = false;
    }
}
