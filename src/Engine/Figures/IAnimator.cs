namespace Engine;

/// <summary>A thing that plays states by their names: a figure or an effect.</summary>
public interface IAnimator
{
    /// <summary>How often the state was played through: 1 = once.</summary>
    float Progress { get; }

    /// <summary>Changes the state at once. <paramref name="from"/> says where it begins (0 to 1).</summary>
    void Play(string state, float? from = null);
}
