namespace EmberWilds.KorruEngine;

public static class TagLayerHelper
{
    public static class Tag_Name
    {
        public const string Player = "Player",
            Enemy = "Enemy",
            Terrain = "Terrain",
            Projectile = "Projectile",
            Reflector = "Reflector",
            Ladder = "Ladder",
            Stairs = "Stairs",
            Untagged = "Untagged";

        /// <summary>Things that move everybody who stands on them, including ice.</summary>
        public const string PhysicsMover = "PhysicsMover";
    }

    /// <summary>Contact layers. <see cref="GameWorld"/> says which of them can touch each other.</summary>
    public static class Layer_name
    {
        // content/maps/adventure.xml uses the same names. The layers of stairs and of things to push have names from
        // the main game's fights, but hurt nobody here
        public const string Terrain = "------------";

        /// <summary>A floor that lets everybody through from below.</summary>
        public const string OneWayPlatform = "floorLayer";
        public const string Player = "duzu",
            Enemy = "duzu_foe",
            Trigger = "duzu_trigger",
            SceneBoundary = "duzu_edge",
            Stairs = "playerHurtLayer",
            Pushable = "monsterHurtLayer",
            Water = "Water";
    }
}
