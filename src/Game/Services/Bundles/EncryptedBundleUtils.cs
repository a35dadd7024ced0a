using System.Security.Cryptography;
using System.Text;

namespace Wickward.Game;

/// <summary>The seal of the bundles. It keeps nobody out who wants in: it keeps spoilers from those who only look around.</summary>
public static class EncryptedBundleUtils
{
    /// <summary>In place. Sealing and opening are the same.</summary>
    public static byte[] DecryptXOR(byte[] data) => DecryptXOR(data, ConfigObject.Load<BundleConfigObject>().applicationIdentifier);

    public static byte[] DecryptXOR(byte[] data, string applicationIdentifier)
    {
        var key = Encoding.UTF8.GetBytes(Convert.ToHexString(MD5.HashData(Encoding.ASCII.GetBytes(applicationIdentifier))));
        for (var i = 0; i < data.Length; i++) data[i] ^= key[i % key.Length];
        return data;
    }
}
