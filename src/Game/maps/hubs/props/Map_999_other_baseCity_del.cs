namespace EmberWilds;

/// <summary>Hides its object when the player visits somebody else's shelter.</summary>
public class Map_999_other_baseCity_del : Component
{
    protected override void Start()
    {
        if (Registry.IsVisiting)
            Object.Active = false;
    }
}
