namespace EmberWilds;

/// <summary>A cart or car that may be heard once, when it comes near the player.</summary>
public class carRace_one : Component
{
    private const float Earshot = 2;

    public bool isAlret;

    /// <summary>The sound of the cart, 1 to 3.</summary>
    public int carType = 1;

    protected override void OnSpawned() => isAlret = false;

    protected override void Update()
    {
        if (isAlret || Util.DistanceToPlayer(Position) > Earshot)
            return;
        isAlret = true;
        if (carType == 1)
            Audio_Util.Play("event_race_car_fly", Registry.HeroObject!, volume: 0.55f);
        else if (carType is 2 or 3 && Util.rndInt(0, 2) == 0)
            Audio_Util.Play(carType == 2 ? "race_car_2" : "race_car_3", Object);
    }
}
