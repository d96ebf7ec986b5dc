namespace EmberWilds;

/// <summary>Hides its object from a visitor.</summary>
public class Map_999_other_baseCity_del : Component
{
    protected override void Start()
    {
        if (Registry.is_in_other_baseCity)
            Object.Active = false;
    }
}
