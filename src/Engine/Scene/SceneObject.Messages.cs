namespace Wickward.Engine;

/// <summary>Calls by name, and contacts handed to the components.</summary>
public sealed partial class SceneObject
{
    /// <summary>Calls the method of this name on all components that have one, public or private, with 0 or 1 argument.</summary>
    public void SendMessage(string method, object? argument = null)
    {
        for (var i = 0; i < m_components.Count; i++)
        {
            var c = m_components[i];
            if (c.Removed || Messages.Find(c.GetType(), method, argument != null) is not { } message) continue;
            try { message.Call(c, argument); }
            catch (Exception e) { Log.Error($"{c} {method}", e); }
        }
    }

    /// <summary>Sends a message to the object itself and all its parents.</summary>
    public void SendMessageUpwards(string method, object? argument = null)
    {
        for (var o = this; o != null; o = o.m_parent) o.SendMessage(method, argument);
    }

    /// <summary>Reports a trigger contact to all components that listen, also disabled ones.</summary>
    internal void Tell(Callbacks what, Collider other)
    {
        if ((Hears & what) == 0) return;
        for (var i = 0; i < m_components.Count; i++)
        {
            var c = m_components[i];
            if ((c.Hears & what) == 0 || c.Removed || !c.Awoken) continue;
            try
            {
                if (what == Callbacks.OnTriggerEnter) c.OnTriggerEnter(other);
                else if (what == Callbacks.OnTriggerStay) c.OnTriggerStay(other);
                else c.OnTriggerExit(other);
            }
            catch (Exception e) { Log.Error($"{c} {what}", e); }
        }
    }

    /// <summary>Reports a solid contact to all components that listen, also disabled ones.</summary>
    internal void Tell(Callbacks what, Collision collision)
    {
        if ((Hears & what) == 0) return;
        for (var i = 0; i < m_components.Count; i++)
        {
            var c = m_components[i];
            if ((c.Hears & what) == 0 || c.Removed || !c.Awoken) continue;
            try
            {
                if (what == Callbacks.OnCollisionEnter) c.OnCollisionEnter(collision);
                else if (what == Callbacks.OnCollisionStay) c.OnCollisionStay(collision);
                else c.OnCollisionExit(collision);
            }
            catch (Exception e) { Log.Error($"{c} {what}", e); }
        }
    }
}
