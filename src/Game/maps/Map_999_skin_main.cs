namespace EmberWilds;

/// <summary>The looks of the shelter's facilities.</summary>
public partial class Map_999_skin_main : Component
{
    public static void ShutPig() => NotBuilt.Yet();
}
