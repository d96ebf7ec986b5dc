using Engine;

namespace EmberWilds;

/// <summary>The parents under which the platformer keeps what it makes.</summary>
public static class ParentHelper
{
    public static void Clear() => NotBuilt.Yet();
}
