namespace EmberWilds;

/// <summary>A barrier that gives way once most monsters are beaten. No map uses this class.</summary>
public class M_go_next_ob : WayOn
{
    protected override void TryToPass()
    {
        if (
            !Registry.IsPlayerDead && Util.ClearArea(V_Go_Next_Map.TooManyMonsters, removesLastMonsters: false)
        )
            Object.Active = false;
    }
}
