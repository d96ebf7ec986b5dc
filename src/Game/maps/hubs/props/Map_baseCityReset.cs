namespace EmberWilds;

/// <summary>Hides some objects and shows others when the player comes by.</summary>
public class Map_baseCityReset : PlayerZone
{
    public SceneObject?[] destroyArr = [],
        openArr = [];

    protected override void PlayerEnters()
    {
        if (Registry.IsPlayerDead)
            return;
        foreach (var gone in destroyArr)
            gone?.Active = false;
        foreach (var shown in openArr)
            shown?.Active = true;
    }
}
