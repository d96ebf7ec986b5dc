namespace EmberWilds;

/// <summary>Sets up the camp or the shelter.</summary>
public partial class Map_99X_Load : Component
{
    public Base_City_Type base_City_Type;

    public void showOnePet(CollectObj item) => NotBuilt.Yet();

    public void hideOnePet(CollectObj pet) => NotBuilt.Yet();
}

public enum Base_City_Type
{
    camp,
    baseCity,
}
