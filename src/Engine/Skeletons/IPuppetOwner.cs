namespace Wickward.Engine;

/// <summary>A component that shows a puppet: in the world or in the interface.</summary>
public interface IPuppetOwner
{
    Puppet Puppet { get; }
}
