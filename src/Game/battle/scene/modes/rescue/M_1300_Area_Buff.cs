namespace EmberWilds;

/// <summary>
/// A bank of fog on the rescue map.
/// This zone notes how strong the fog is, and shows the player that he stands in it.
/// The fog's hit box does the harm.
/// </summary>
public class M_1300_Area_Buff : PlayerZone
{
    /// <summary>The kind of fog: 1 = poison, 2 = cold, 3 = sand.</summary>
    public int sub_type = 1;

    private bool _holdsPlayer;

    protected override void PlayerEnters()
    {
        if (Registry.IsPlayerDead)
            return;
        _holdsPlayer = true;
        Registry.RescueFogKind = sub_type;
        Registry.RescueFogRecord = GdeRootUtil.Needed<GDEBodyToolRootData>(
            $"kit{sub_type}_{Registry.Account.RescueLevel}"
        );
        Tell(LangUtil.RescueText(sub_type, Registry.RescueFogRecord));
    }

    /// <summary>Takes the sign of the fog away.</summary>
    protected override void PlayerLeaves()
    {
        if (Release())
            Tell("");
    }

    protected override void OnDestroy() => Release();

    private bool Release()
    {
        bool isStillMine = _holdsPlayer && Registry.RescueFogKind == sub_type;
        _holdsPlayer = false;
        if (isStillMine)
            (Registry.RescueFogKind, Registry.RescueFogRecord) = (0, null);
        return isStillMine;
    }

    private static void Tell(string text)
    {
        var label = Registry.Hud.HandicapLines[0];
        label.Text = text;
        label.Object.Active = text.Length > 0;
    }
}
