namespace EmberWilds;

/// <summary>A barrier that gives way once most monsters are beaten. No map uses this class.</summary>
public class M_go_next_ob : WayOn
{
    protected override void TryToPass()
    {
        if (
            !Registry.IsPlayerDead
            && Util.IsAreaCleared(
                saysWhyNot: true,
                removesLastMonsters: false,
                tooManyMonsters: V_Go_Next_Map.TooManyMonsters
            )
        )
            Object.Active = false;
    }
}
