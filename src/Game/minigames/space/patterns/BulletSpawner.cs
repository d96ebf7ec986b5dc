using System.Globalization;

namespace EmberWilds.SpaceShooter;

public class BulletSpawner : BulletSpawnerBase
{
    public enum Mode
    {
        TargetPlayer,

        /// <summary>Not supported: the spawner fires nothing.</summary>
        TargetEnemy,
        Random,
        Direction,
    }

    public sealed class DirectionSettings
    {
        /// <summary>Whether the spawner fires only while an object with an <see cref="ObjectCounter"/> exists.</summary>
        public bool smartSpawn;

        /// <summary>In degrees, added to the angle of the spawner's object.</summary>
        public float rotation;
    }

    public sealed class LayerSettings
    {
        public enum Mode
        {
            Hard,
            Offset,
        }

        public bool enabled;
        public Mode mode;
        public int value;

        public void OrderInLayer(SceneObject obj)
        {
            if (enabled && obj.Find<Drawable>() is { } picture)
                picture.Order = mode == Mode.Hard ? value : picture.Order + value;
        }
    }

    private const int Always = -1;

    public SceneObject? template;
    public float timer,
        interval = 1;

    /// <summary>-1 = without end.</summary>
    public int count = Always;

    /// <summary>In units a second. Two numbers with a comma are limits, between which each shot has a random speed.</summary>
    public string speed = "8";

    public Vector2 position;
    public Mode mode;
    public DirectionSettings directionSettings = new();
    public LayerSettings layerSettings = new();

    /// <summary>Fires all shots that are due.</summary>
    public override void UpdateSpawner()
    {
        while (template != null && count != 0)
        {
            timer -= Clock.Delta;
            if (timer > 0)
                return;
            timer = interval;
            if (OnSpawn() is not { } bullet)
                return;
            bullet.Name = "Enemybullet";
            if (count != Always)
                count--;
            else if (interval <= 0)
                return;
        }
    }

    /// <summary>Fires one bullet. Null when there is nobody to shoot at, or no bullet left.</summary>
    public virtual SceneObject? OnSpawn()
    {
        var ship = PlaneGameManager.Instance?.Player;
        if (
            mode == Mode.TargetEnemy
            || (mode == Mode.TargetPlayer && ship is not { Exists: true })
            || (mode == Mode.Direction && directionSettings.smartSpawn && ObjectCounter.counter < 1)
            || AdvancedObjectPooler.GetAvailableObject(template) is not { } bullet
        )
            return null;
        bullet.Angle = Object.Angle + (mode == Mode.Direction ? directionSettings.rotation : 0);
        bullet.Position = Position;
        bullet.Position += Vector2.TransformNormal(position, bullet.ToWorld);
        layerSettings.OrderInLayer(bullet);
        AdvancedObjectPooler.Launch(bullet);
        if (bullet.Find<BulletBase>() is { } flight)
            flight.Fly(
                mode switch
                {
                    Mode.TargetPlayer => Math2DHelpers.GetAngle(ship, bullet, otherwiseRandom: false),
                    Mode.Random => Math2DHelpers.GetAngle(a: null, b: null, otherwiseRandom: true),
                    _ => bullet.Angle * MathF.PI / 180,
                },
                _RandomFloat(speed, defaultValue: 0)
            );
        return bullet;
    }

    public static float _RandomFloat(string text, float defaultValue)
    {
        if (string.IsNullOrWhiteSpace(text))
            return defaultValue;
        string[] ends = text.Split(',');
        float from = float.Parse(ends[0], CultureInfo.InvariantCulture);
        return ends.Length == 1
            ? from
            : Util.rndFloat(from, float.Parse(ends[1], CultureInfo.InvariantCulture));
    }
}
