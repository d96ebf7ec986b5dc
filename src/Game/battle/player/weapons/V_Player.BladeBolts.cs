namespace EmberWilds;

public partial class V_Player
{
    /// <summary>How many swings the player has made since the gear set for blades last fired its bolts.</summary>
    public int nearCountForEqGroup;

    private void CountForBolts(SortLiveUtil target)
    {
        if (Registry.Player.Equipment.BladeAndShieldSetStep < SetStep.ThreePieces)
            return;
        if (++nearCountForEqGroup < SwingsForBolts)
            return;
        nearCountForEqGroup = 0;
        LooseBoltsAt(target.Middle!.Position);
    }

    private void LooseBoltsAt(Vector2 point)
    {
        const float firstSeconds = 0.1f,
            nextSeconds = 0.2f;
        for (int i = 0; i < BoltsOfSwing; i++)
            After(
                firstSeconds + i * nextSeconds,
                () => Launch(BoltTemplate, Middle.Position, point - Middle.Position, isIce: true)
            );
    }
}
